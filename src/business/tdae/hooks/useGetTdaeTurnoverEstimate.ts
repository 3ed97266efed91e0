import { useTdaeHandleError } from '@/business/tdae/hooks/useTdaeHandleError';
import { fetchTdaeTurnoverEstimate } from '@/business/tdae/tdaeActions';
import { NO_TURNOVER } from '@/business/tdae/tdaeDeclaration';
import type { TdaeTurnoverSet } from '@/business/tdae/tdaeTypes';
import { useAsync } from '@/core/sagas/useAsync';

type TurnoverEstimate = {
  sortKey: string;
  accountId: string;
  /** Not once the customer has gone elsewhere: there they may say more of a payment. */
  onSuccess?: () => void;
};

/** What the back end makes of the account's categorised credits. `fetchTurnoverEstimate` never rejects. */
export function useGetTdaeTurnoverEstimate({ sortKey, accountId, onSuccess }: TurnoverEstimate) {
  const { handleTdaeError } = useTdaeHandleError();
  const [fetchTurnoverEstimate, { data, error, isLoading }] = useAsync<[], TdaeTurnoverSet>(
    () => fetchTdaeTurnoverEstimate({ sortKey, accountId }),
    { leadsOn: true, onSuccess, onError: handleTdaeError },
  );
  return {
    fetchTurnoverEstimate,
    isLoadingTurnoverEstimate: isLoading,
    hasTurnoverEstimateFailed: !!error,
    turnoverEstimate: data ?? NO_TURNOVER,
  };
}
