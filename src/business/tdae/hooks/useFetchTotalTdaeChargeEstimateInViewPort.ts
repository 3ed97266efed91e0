/*
 * Builds the request for the whole declaration from the record and hands it to the shared estimate
 * hook, by an effect while in view and by a function on demand.
 */
import { useEffect } from 'react';
import { useFetchTdaeTurnoverChargeEstimate } from '@/business/tdae/hooks/useFetchTdaeTurnoverChargeEstimate';
import { tdaeDeclaration } from '@/business/tdae/tdaeDeclaration';
import type { TdaeRecord } from '@/business/tdae/tdaeTypes';

type Summary = { tdaeRecord: TdaeRecord; isInViewPort: boolean };

/** Asks what charges the whole declaration makes, whenever its page is in view with another turnover. */
export function useFetchTotalTdaeChargeEstimateInViewPort({ tdaeRecord, isInViewPort }: Summary) {
  const { fetchChargeEstimate, updateChargeEstimate, ...estimate } = useFetchTdaeTurnoverChargeEstimate();
  useEffect(() => {
    // A new record object runs this again, but `updateChargeEstimate` drops a request equal to the
    // last one. Coming back into view therefore asks nothing twice.
    if (isInViewPort) updateChargeEstimate(tdaeDeclaration.buildTotalChargeEstimateObject(tdaeRecord));
  }, [isInViewPort, tdaeRecord, updateChargeEstimate]);
  return {
    ...estimate,
    fetchTotalChargeEstimate: () =>
      fetchChargeEstimate(tdaeDeclaration.buildTotalChargeEstimateObject(tdaeRecord)),
  };
}
