import { useEffect, useState } from 'react';
import {
  fetchTransactions,
  loadNextPageTransactions,
} from '@/business/bank/transactions/transactionsActions';
import { useAsync } from '@/core/sagas/useAsync';

/** Loads the transactions of an account at once, and what more its list asks for. */
export function useTransactionsMethods(accountId: string) {
  const [hasFailed, setHasFailed] = useState(false);

  const fetchAll = () => fetchTransactions({ accountId });
  const onError = () => setHasFailed(true);
  const [initializeItems, { isLoading: isInitializing }] = useAsync(fetchAll, {
    onError,
    newestWins: true,
    initialLoading: true,
  });
  const [refreshItems, { isLoading: isRefreshingItems }] = useAsync(fetchAll, {
    onError,
    newestWins: true,
  });
  const [loadMoreItems, { isLoading: isLoadingMoreItems, error: pageError }] = useAsync(() =>
    loadNextPageTransactions({ accountId }),
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: another account has other transactions
  useEffect(() => {
    initializeItems();
  }, [initializeItems, accountId]);

  return {
    isInitializing,
    isRefreshingItems,
    isLoadingMoreItems,
    hasMissedPage: !!pageError,
    hasFailed,
    refreshItems,
    loadMoreItems,
    forgetFailure: () => setHasFailed(false),
  };
}
