import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { fetchAccount } from '@/business/bank/accounts/accountsActions';
import { selectInternalAccount } from '@/business/bank/accounts/accountsSelectors';
import { fetchTransactions } from '@/business/bank/transactions/transactionsActions';

/** Brings balance and transactions of the own account up to date, once, and gives the account's id. */
export function useRefreshOwnAccount(): string | undefined {
  const dispatch = useDispatch();
  const accountId = useSelector(selectInternalAccount)?.id;
  useEffect(() => {
    if (!accountId) return;
    dispatch(fetchAccount({ accountId }));
    dispatch(fetchTransactions({ accountId }));
  }, [accountId, dispatch]);
  return accountId;
}
