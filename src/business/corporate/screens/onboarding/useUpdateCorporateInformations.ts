import { updateCorporateInformations } from '@/business/corporate/corporateActions';
import { useCompanyUpdate } from '@/business/corporate/hooks/useCompanyUpdate';
import { useFirebaseLogEvent } from '@/core/analytics/useFirebaseLogEvent';
import { resetMainStack } from '@/core/navigation/navigationHelpers';

/** As `useAsync`, to save which company of the register is the user's. After that nothing leads back to the search. */
export function useUpdateCorporateInformations() {
  const { logFirebaseEvent } = useFirebaseLogEvent();
  return useCompanyUpdate(updateCorporateInformations, {
    onSuccess: () => {
      logFirebaseEvent('company_info_completed');
      resetMainStack([{ name: 'ONBOARDING_CORPORATE_SUCCESS' }]);
    },
  });
}
