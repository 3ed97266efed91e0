import { useSelector } from 'react-redux';
import { selectActiveAccount } from '@/business/bank/accounts/accountsSelectors';
import { selectProviderById } from '@/business/bank/accounts/aggregationSelectors';

/** The active account and its bank. Each may be missing. */
export function useActiveBank() {
  const account = useSelector(selectActiveAccount);
  const bank = useSelector(selectProviderById(account?.providerId));
  return { account, bank };
}
