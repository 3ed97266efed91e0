import { useEffect, useRef } from 'react';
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
  const isToStart = useRef(true);
  const [run, { isLoading, error }] = useAsync(
    () => fetchTdaeNotCategorizedTransactionsInitialization({ recordSortKey, accountId }),
    {
      initialLoading: true,
      onReplaced: () => {
        isToStart.current = true;
      },
      onError: handleTdaeError,
    },
  );

  useEffect(() => {
    if (!isInViewPort || !isToStart.current) return;
    isToStart.current = false;
    run();
  }, [isInViewPort, run]);

  return {
    isNotCategorizedTransactionsInitializationLoading: isLoading,
    /** Not when another account's search ended it: it begins anew by itself. */
    hasNotCategorizedTransactionsInitializationFailed: !!error,
    /** To offer after a failure. */
    restartNotCategorizedTransactionsInitialization: run,
  };
}
