import { updateCorporateInformations } from '@/business/corporate/corporateActions';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { useCompanyUpdate } from '@/business/corporate/hooks/useCompanyUpdate';
import { useFirebaseLogEvent } from '@/core/analytics/useFirebaseLogEvent';
import { resetMainStack } from '@/core/navigation/navigationHelpers';
import { navigationRef } from '@/core/navigation/navigationRef';
import { useDispatchPromise } from '@/core/sagas/useDispatchPromise';

const WAYS_TO_SEARCH = ['ONBOARDING_CORPORATE', 'SUBBANK_VALIDATION'];

type Payload = Parameters<typeof updateCorporateInformations>[0];

/** As `useAsync`, to save which company of the register is the user's. */
export function useUpdateCorporateInformations() {
  const { logFirebaseEvent } = useFirebaseLogEvent();
  const dispatchPromise = useDispatchPromise();
  return useCompanyUpdate(async (payload: Payload) => {
    const corporate = await dispatchPromise<Corporate>(updateCorporateInformations(payload));
    logFirebaseEvent('company_info_completed');
    // Also for whoever went back meanwhile: nothing may lead to the search of somebody whose company is known. One
    // who has chosen another company then may be past all this when that is saved.
    const pages = navigationRef.getRootState()?.routes[0].state?.routes ?? [];
    if (pages.some(({ name }) => WAYS_TO_SEARCH.includes(name))) {
      resetMainStack([{ name: 'ONBOARDING_CORPORATE_SUCCESS' }]);
    }
    return corporate;
  });
}
