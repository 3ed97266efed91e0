import { useCallback, useEffect, useRef } from 'react';
import { useTdaeHandleError } from '@/business/tdae/hooks/useTdaeHandleError';
import { fetchTdaeNotCategorizedTransactionsInitialization } from '@/business/tdae/tdaeActions';
import type { TdaeRecord } from '@/business/tdae/tdaeTypes';
import { useAsync } from '@/core/sagas/useAsync';

export type AccountPage = { tdaeRecord: TdaeRecord; accountId: string; isInViewPort: boolean };

/**
 * Has the account's credits looked for when its page first comes into view, and again at the next time when another
 * account's search ended this one.
 */
export function useGetTdaeNotCategorizedTransactionsInitialization({
  tdaeRecord: { sortKey: recordSortKey },
  accountId,
  isInViewPort,
}: AccountPage) {
  const { handleTdaeError } = useTdaeHandleError();
  const progress = useRef<'to start' | 'under way' | 'over'>('to start');

  const search = () => fetchTdaeNotCategorizedTransactionsInitialization({ recordSortKey, accountId });
  const [run, { isLoading, error }] = useAsync(search, {
    initialLoading: true,
    onSuccess: () => {
      progress.current = 'over';
    },
    onReplaced: () => {
      progress.current = 'to start';
    },
    onError: (error) => {
      progress.current = 'over';
      handleTdaeError(error);
    },
  });

  const restart = useCallback(() => {
    if (progress.current === 'under way') return;
    progress.current = 'under way';
    run();
  }, [run]);

  useEffect(() => {
    if (isInViewPort && progress.current === 'to start') restart();
  }, [isInViewPort, restart]);

  return {
    isNotCategorizedTransactionsInitializationLoading: isLoading,
    /** Not when another account's search ended it: it begins anew by itself. */
    hasNotCategorizedTransactionsInitializationFailed: !!error,
    /** To offer after a failure. */
    restartNotCategorizedTransactionsInitialization: restart,
  };
}
