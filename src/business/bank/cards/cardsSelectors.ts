/*
 * Reads the cards out of the store as the screens should show them. The confirmed list and the
 * pending changes are kept apart there and laid over each other here, so a refused change vanishes
 * as soon as it is dropped from `changes`. The selectors of the current card and its limits build
 * on that merged view, while the check for a final block reads the bare list.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { EnumReadyStatus } from '@/business/bank/accounts/accountsConstants';
import { enumCardStatusCode } from '@/business/bank/cards/cardsConstants';
import type { Card, CardChange, CardLimit, CardsState } from '@/business/bank/cards/cardsTypes';

type State = { cards: CardsState };

/**
 * One shared array: a new one at each call would look like a change to `useSelector` and render
 * again.
 */
const NO_LIMITS: CardLimit[] = [];

/**
 * Changes apply oldest first, so the latest wins: an ACT card with pending BLO and then ACT shows
 * ACT. A change without a status keeps the card's own, and a limit that the card doesn't hold is
 * not added.
 */
function applyChange(card: Card, { statusCode = card.statusCode, limit }: CardChange): Card {
  const limits = card.limits.map((held) => (held.resourceId === limit?.resourceId ? limit : held));
  return { ...card, statusCode, limits };
}

/** The cards with the customer's latest changes, whether or not the bank has confirmed them. */
const selectCards = createSelector(
  [(state: State) => state.cards.list, (state: State) => state.cards.changes],
  (list, changes) =>
    list.map((card) => changes.filter(({ cardId }) => cardId === card.id).reduce(applyChange, card)),
);

export const selectCardById = (state: State, { id }: { id: string }) =>
  selectCards(state).find((card) => card.id === id);

/** The bank has confirmed it. */
export const selectIsBlockedForGood = (state: State, { id }: { id: string }) =>
  state.cards.list.some((card) => card.id === id && card.statusCode === enumCardStatusCode.CANCELLED);

/**
 * Undefined before a first card is chosen, or when the id is no longer in the list.
 */
export const selectCurrentCard = createSelector(
  [selectCards, (state: State) => state.cards.currentCardId],
  (cards, currentCardId) => cards.find(({ id }) => id === currentCardId),
);

export const selectCurrentCardLimits = (state: State) => selectCurrentCard(state)?.limits ?? NO_LIMITS;

/**
 * Builds a new selector at each call, over the limits with pending changes applied.
 */
export const selectCurrentCardLimitByResourceId = (resourceId: string) => (state: State) =>
  selectCurrentCardLimits(state).find((limit) => limit.resourceId === resourceId);

/** Also without any card: the first one is on its way then. */
export function selectCardNeedsActivation(state: State): boolean {
  const card = selectCurrentCard(state);
  return !card || card.statusCode === enumCardStatusCode.PREACTIVED;
}

export const isCardsReady = (state: State) => state.cards.cardsReady;
export const accountsStatus = (state: { accounts: { accountsStatus: EnumReadyStatus } }) =>
  state.accounts.accountsStatus;
