import { useEffect, useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import {
  selectTransaction,
  selectTransactionStateByAccountId,
} from '@/business/bank/transactions/transactionsSelectors';
import { addTransactions } from '@/business/bank/transactions/transactionsSlice';
import type { BankTransaction, TransactionsState } from '@/business/bank/transactions/transactionsTypes';

/**
 * Gives what the store holds of a transaction, or nothing when its account is gone. A reload of the list, which may end
 * at any time, keeps the first page alone: an older transaction is put back, without its notes. They may have changed
 * since, and are read again.
 */
export function useHeldTransaction(opened: BankTransaction): BankTransaction | undefined {
  const { accountId, id } = opened;
  const dispatch = useDispatch();
  const list = useSelector((state: { transactions: TransactionsState }) =>
    selectTransactionStateByAccountId(state, { accountId }),
  );
  const held = useSelector(useMemo(() => selectTransaction(accountId, id), [accountId, id]));
  const dropped = useMemo(() => ({ ...opened, complementaryInformations: undefined }), [opened]);
  const isDropped = !!list && !held;
  const nextPageToken = list?.nextPageToken;
  useEffect(() => {
    if (isDropped) dispatch(addTransactions({ accountId, data: [dropped], nextPageToken }));
  }, [isDropped, dropped, accountId, nextPageToken, dispatch]);
  return isDropped ? dropped : held;
}
