import { useTdaeHandleError } from '@/business/tdae/hooks/useTdaeHandleError';
import { fetchTdaeTurnoverEstimate } from '@/business/tdae/tdaeActions';
import { NO_TURNOVER } from '@/business/tdae/tdaeDeclaration';
import type { TdaeTurnoverSet } from '@/business/tdae/tdaeTypes';
import { useAsync } from '@/core/sagas/useAsync';

/** What the back end makes of the account's categorised credits. `fetchTurnoverEstimate` never rejects. */
export function useGetTdaeTurnoverEstimate({ sortKey, accountId }: { sortKey: string; accountId: string }) {
  const { handleTdaeError } = useTdaeHandleError();
  const [fetchTurnoverEstimate, { data, isLoading }] = useAsync<[], TdaeTurnoverSet>(
    () => fetchTdaeTurnoverEstimate({ sortKey, accountId }),
    { onError: handleTdaeError, newestWins: true },
  );
  return {
    fetchTurnoverEstimate,
    isLoadingTurnoverEstimate: isLoading,
    turnoverEstimate: data ?? NO_TURNOVER,
  };
}
