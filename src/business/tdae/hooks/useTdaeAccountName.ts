import { useSelector } from 'react-redux';
import { isInternal, selectAccountById } from '@/business/bank/accounts/accountsSelectors';
import { selectProviderById } from '@/business/bank/accounts/aggregationSelectors';
import { BRAND_CONFIG } from '@/core/brand/brandConfig';

/** The declaration service names an account by its bank; empty when that isn't known. */
export function useTdaeAccountName(accountId: string): string {
  const account = useSelector(selectAccountById(accountId));
  const provider = useSelector(selectProviderById(account?.providerId));
  return account && isInternal(account) ? BRAND_CONFIG.internalBankName : (provider?.name ?? '');
}
