import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import {
  fetchTransactions,
  loadNextPageTransactions,
} from '@/business/bank/transactions/transactionsActions';
import { selectTransactionStateByAccountId } from '@/business/bank/transactions/transactionsSelectors';
import type { TransactionsState } from '@/business/bank/transactions/transactionsTypes';
import { useAsync } from '@/core/sagas/useAsync';

/** Loads the transactions of an account at once, and what more its list asks for. */
export function useTransactionsMethods(accountId: string) {
  const hasTransactions = useSelector(
    (state: { transactions: TransactionsState }) => !!selectTransactionStateByAccountId(state, { accountId }),
  );
  const [hasFailed, setHasFailed] = useState(false);

  const [isReplaced, setIsReplaced] = useState(false);

  const fetchAll = () => {
    setIsReplaced(false);
    return fetchTransactions({ accountId });
  };
  const onError = () => setHasFailed(true);
  const onReplaced = () => setIsReplaced(true);
  const [initializeItems, { isLoading: isInitializing }] = useAsync(fetchAll, {
    onError,
    onReplaced,
    newestWins: true,
    initialLoading: true,
  });
  const [refreshItems, { isLoading: isRefreshingItems }] = useAsync(fetchAll, {
    onError,
    onReplaced,
    newestWins: true,
  });
  const [loadMoreItems, { isLoading: isLoadingMoreItems }] = useAsync(() =>
    loadNextPageTransactions({ accountId }),
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: another account has other transactions
  useEffect(() => {
    initializeItems();
  }, [initializeItems, accountId]);
  // Another load took its place, which may be that of another account.
  const isMissing = isReplaced && !hasTransactions && !isRefreshingItems;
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
