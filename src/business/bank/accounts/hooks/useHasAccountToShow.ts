import { useSelector } from 'react-redux';
import { selectHasExternalAccount } from '@/business/bank/accounts/accountsSelectors';
import { useHasStartedAccountOpening } from '@/business/corporate/hooks/useHasStartedAccountOpening';
import { useIsKycRefused } from '@/business/corporate/hooks/useIsKycRefused';

/** Whether there is anything to list: an account at another bank, or the own one, however far its opening is. */
export function useHasAccountToShow(): boolean {
  const hasExternalAccount = useSelector(selectHasExternalAccount);
  const hasStartedOpening = useHasStartedAccountOpening();
  const isRefused = useIsKycRefused();
  return hasExternalAccount || hasStartedOpening || isRefused;
}
