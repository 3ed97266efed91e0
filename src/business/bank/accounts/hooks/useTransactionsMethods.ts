import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { fetchAccount } from '@/business/bank/accounts/accountsActions';
import {
  fetchTransactions,
  loadNextPageTransactions,
} from '@/business/bank/transactions/transactionsActions';
import { useAsync } from '@/core/sagas/useAsync';

/** Loads the transactions of an account at once, and what more its list asks for. */
export function useTransactionsMethods(accountId: string) {
  const dispatch = useDispatch();
  const [hasFailed, setHasFailed] = useState(false);

  const fetchAll = () => fetchTransactions({ accountId });
  const [refreshItems, { isLoading: isRefreshingItems }] = useAsync(fetchAll, {
    // The balance above the list would no longer match it.
    onSuccess: () => dispatch(fetchAccount({ accountId })),
    onError: () => setHasFailed(true),
    newestWins: true,
  });
  const [initializeItems, { isLoading: isInitializing }] = useAsync(fetchAll, {
    // It hears of this once its tab is in front, which may be long after the sign-in.
    onError: refreshItems,
    newestWins: true,
    initialLoading: true,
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
