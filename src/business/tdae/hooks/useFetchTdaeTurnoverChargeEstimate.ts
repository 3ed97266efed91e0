/*
 * Keeps the last request as text beside the running one. Both functions end in `run`, but
 * `updateChargeEstimate` first compares, so an effect may call it freely.
 */
import { useCallback, useRef } from 'react';
import { fetchTdaeEstimate } from '@/business/tdae/tdaeActions';
import type { ChargeEstimateRequest } from '@/business/tdae/tdaeTypes';
import { useAsync } from '@/core/sagas/useAsync';
/** Asks what charges a turnover makes. */
export function useFetchTdaeTurnoverChargeEstimate() {
  /** What was asked last. */
  const asked = useRef<string>(undefined);
  const [run, { data, error, isLoading }] = useAsync<[ChargeEstimateRequest], number>(fetchTdaeEstimate, {
    initialLoading: true,
    newestWins: true,
  });

  const fetchChargeEstimate = useCallback(
    (request: ChargeEstimateRequest) => {
      asked.current = JSON.stringify(request);
      run(request);
    },
    [run],
  );
  const updateChargeEstimate = useCallback(
    (request: ChargeEstimateRequest) => {
      // Equal fields in the same order make the same text, even in a new object. A request that
      // failed is remembered as well, so repeating it takes `fetchChargeEstimate`.
      if (asked.current !== JSON.stringify(request)) fetchChargeEstimate(request);
    },
    [fetchChargeEstimate],
  );

  return {
    fetchChargeEstimate,
    /** The same, unless it has just asked for that. */
    updateChargeEstimate,
    isChargeEstimateLoading: isLoading,
    chargeEstimate: data ?? 0,
    error,
  };
}
