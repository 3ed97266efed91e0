import type { Corporate, CorporateState, Subscription } from '@/business/corporate/corporateTypes';

type State = { corporate: CorporateState };

export const selectCorporate = (state: State) => state.corporate.corporate;
export const selectGlobalStatus = (state: State) => state.corporate.globalStatus;
export const selectFlippableFeatures = (state: State) => selectCorporate(state)?.featureFlipping?.features;

const latest = (subscriptions: Corporate['subscriptions'] = []) =>
  subscriptions.reduce<Subscription | null>(
    (last, next) => (last && last.startedAt > next.startedAt ? last : next),
    null,
  );

/** The subscription that began last; of two that began together, the later one in the list. */
export function selectCorporateActiveSubscription(state: State) {
  const corporate = selectCorporate(state);
  return corporate ? latest(corporate.subscriptions) : undefined;
}
