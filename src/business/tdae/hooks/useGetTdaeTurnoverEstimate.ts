import { useTdaeHandleError } from '@/business/tdae/hooks/useTdaeHandleError';
import { fetchTdaeTurnoverEstimate } from '@/business/tdae/tdaeActions';
import { NO_TURNOVER } from '@/business/tdae/tdaeDeclaration';
import type { TdaeTurnoverSet } from '@/business/tdae/tdaeTypes';
import { useAsync } from '@/core/sagas/useAsync';

type TurnoverEstimate = {
  sortKey: string;
  accountId: string;
  /** With or without the estimate, unless the customer has gone elsewhere: there they may say more of a payment. */
  onEnd?: () => void;
};

/** What the back end makes of the account's categorised credits. `fetchTurnoverEstimate` never rejects. */
export function useGetTdaeTurnoverEstimate({ sortKey, accountId, onEnd }: TurnoverEstimate) {
  const { handleTdaeError } = useTdaeHandleError();
  const [fetchTurnoverEstimate, { data, isLoading }] = useAsync<[], TdaeTurnoverSet>(
    () => fetchTdaeTurnoverEstimate({ sortKey, accountId }),
    {
      leadsOn: true,
      onSuccess: onEnd,
      onReplaced: onEnd,
      onError(error) {
        handleTdaeError(error);
        onEnd?.();
      },
    },
  );
  return {
    fetchTurnoverEstimate,
    isLoadingTurnoverEstimate: isLoading,
    turnoverEstimate: data ?? NO_TURNOVER,
  };
}
