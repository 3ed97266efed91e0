import { useCallback } from 'react';
import { useStore } from 'react-redux';
import { selectAccounts } from '@/business/bank/accounts/accountsSelectors';
import { EnumTdaeStepStatus } from '@/business/corporate/corporateConstants';
import { selectCorporateLifecycle } from '@/business/corporate/corporateSelectors';

type State = Parameters<typeof selectAccounts>[0] & Parameters<typeof selectCorporateLifecycle>[0];

/** Gives the function that tells which screen of the declaration service comes first: its home, or the identity check. */
export function useTdaeServiceScreenRoute() {
  const { getState } = useStore<State>();
  const getTdaeScreenRoute = useCallback(() => {
    const status = selectCorporateLifecycle(getState())?.services?.tdae;
    const isHomeOpen = status === EnumTdaeStepStatus.DONE || status === EnumTdaeStepStatus.TODO;
    return isHomeOpen || selectAccounts(getState()).length === 0 ? 'SERVICES_TDAE' : 'TDAE_LIFECYCLE';
  }, [getState]);
  return { getTdaeScreenRoute };
}
