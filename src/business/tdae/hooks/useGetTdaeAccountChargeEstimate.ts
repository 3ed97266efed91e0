/*
 * Binds the shared estimate hook to one place, so that callers pass no request: it is built from
 * the latest `place` at the moment of the call.
 */
import { useFetchTdaeTurnoverChargeEstimate } from '@/business/tdae/hooks/useFetchTdaeTurnoverChargeEstimate';
import type { EnumTdaeAccountTypes } from '@/business/tdae/tdaeConstants';
import { tdaeDeclaration } from '@/business/tdae/tdaeDeclaration';
import type { TdaeRecord } from '@/business/tdae/tdaeTypes';

type Place = { accountType: EnumTdaeAccountTypes; tdaeRecord: TdaeRecord; accountId?: string };

/** Asks what charges the turnover of one place makes. */
export function useGetTdaeAccountChargeEstimate(place: Place) {
  const { fetchChargeEstimate, updateChargeEstimate, ...estimate } = useFetchTdaeTurnoverChargeEstimate();
  const build = () => tdaeDeclaration.buildChargeEstimateObjectByAccountType(place);
  return {
    ...estimate,
    // Both functions are new at each drawing. An effect that depends on them runs each time, which
    // only `updateChargeEstimate` withstands without asking again.
    fetchChargeEstimate: () => fetchChargeEstimate(build()),
    updateChargeEstimate: () => updateChargeEstimate(build()),
  };
}
