import { useCallback, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import {
  fetchTransactions,
  loadNextPageTransactions,
} from '@/business/bank/transactions/transactionsActions';
import { selectTransactionStateByAccountId } from '@/business/bank/transactions/transactionsSelectors';
import type { TransactionsState } from '@/business/bank/transactions/transactionsTypes';
import { useAsync } from '@/core/sagas/useAsync';
import { useDispatchToEnd } from '@/core/sagas/useDispatchToEnd';

/** Loads the transactions of an account at once, and what more its list asks for. */
export function useTransactionsMethods(accountId: string) {
  const dispatchToEnd = useDispatchToEnd();
  const hasTransactions = useSelector(
    (state: { transactions: TransactionsState }) => !!selectTransactionStateByAccountId(state, { accountId }),
  );
  const [hasFailed, setHasFailed] = useState(false);

  const fetchAll = useCallback(
    () => dispatchToEnd(fetchTransactions({ accountId })),
    [dispatchToEnd, accountId],
  );
  const onError = () => setHasFailed(true);
  const [initializeItems, { data: isDone, isLoading: isInitializing }] = useAsync(fetchAll, {
    onError,
    initialLoading: true,
  });
  const [refreshItems, { isLoading: isRefreshingItems }] = useAsync(fetchAll, { onError });
  const fetchPage = useCallback(
    () => dispatchToEnd(loadNextPageTransactions({ accountId })),
    [dispatchToEnd, accountId],
  );
  const [loadMoreItems, { isLoading: isLoadingMoreItems }] = useAsync(fetchPage);

  useEffect(() => {
    initializeItems();
  }, [initializeItems]);
  // Another load took its place, which may be that of another account.
  const isMissing = isDone === false && !hasTransactions && !isRefreshingItems;
  useEffect(() => {
    if (isMissing) initializeItems();
  }, [isMissing, initializeItems]);

  return {
    isInitializing: isInitializing || isMissing,
    isRefreshingItems,
    isLoadingMoreItems,
    hasFailed,
    refreshItems,
    loadMoreItems,
    forgetFailure: () => setHasFailed(false),
  };
}
