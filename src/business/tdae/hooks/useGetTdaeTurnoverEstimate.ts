import { useCallback } from 'react';
import { useTdaeHandleError } from '@/business/tdae/hooks/useTdaeHandleError';
import { fetchTdaeTurnoverEstimate } from '@/business/tdae/tdaeActions';
import { NO_TURNOVER } from '@/business/tdae/tdaeDeclaration';
import type { TdaeTurnoverSet } from '@/business/tdae/tdaeTypes';
import { useAsync } from '@/core/sagas/useAsync';
import { useDispatchOrNull } from '@/core/sagas/useDispatchOrNull';

/** What the back end makes of the account's categorised credits. `fetchTurnoverEstimate` never rejects. */
export function useGetTdaeTurnoverEstimate({ sortKey, accountId }: { sortKey: string; accountId: string }) {
  const dispatchOrNull = useDispatchOrNull();
  const { handleTdaeError } = useTdaeHandleError();
  const fetch = useCallback(
    () => dispatchOrNull<TdaeTurnoverSet>(fetchTdaeTurnoverEstimate({ sortKey, accountId })),
    [dispatchOrNull, sortKey, accountId],
  );
  const [fetchTurnoverEstimate, { data, isLoading }] = useAsync(fetch, { onError: handleTdaeError });
  return {
    fetchTurnoverEstimate,
    isLoadingTurnoverEstimate: isLoading,
    turnoverEstimate: data ?? NO_TURNOVER,
  };
}
