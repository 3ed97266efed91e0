import { useSelector } from 'react-redux';
import { fetchAccountLimits } from '@/business/bank/accounts/accountsActions';
import { AccountLimitsRessourceId } from '@/business/bank/accounts/accountsConstants';
import { selectAccountLimits } from '@/business/bank/accounts/accountsSelectors';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { useLoad } from '@/core/sagas/useLoad';

/** What may leave the account in a day and in a month. It's loaded anew for each screen: every transfer changes it. */
export function useGetAccountLimits(account?: BankAccount) {
  const limits = useSelector(selectAccountLimits);
  const loading = useLoad(() => fetchAccountLimits({ accountId: account?.id ?? '' }));
  const find = (id: string) => limits?.find(({ resourceId }) => resourceId === id);
  return {
    limitGlobalDaily: find(AccountLimitsRessourceId.DAILY_LIMIT),
    limitGlobal: find(AccountLimitsRessourceId.MONTHLY_LIMIT),
    loading,
  };
}
