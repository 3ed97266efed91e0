import { createAction } from '@reduxjs/toolkit';
import type { enumCardStatusCode } from '@/business/bank/cards/cardsConstants';
import type { Card, CardLimit } from '@/business/bank/cards/cardsTypes';
import { addTrackingMeta } from '@/core/analytics/TrackingMeta';

export const fetchCards = createAction<{ accountId: string }>('fetchCards');
/** Reads the cards again until that succeeds, without a word. */
export const refreshCards = createAction<{ accountId: string }>('refreshCards');
export const fetchCardLimits = createAction<{ accountId: string; cardId: string }>('fetchCardLimits');

// Both show at once and resolve after a refusal too: the card tells the outcome.
export const updateCardStatus = createAction(
  'updateCardStatus',
  (payload: { id: string; status: enumCardStatusCode }) => ({
    payload,
    meta: addTrackingMeta(`CARD_OPTION_${payload.status}`),
  }),
);
export const updateCardLimits = createAction(
  'updateCardLimits',
  (payload: { accountId: string; limits: CardLimit[] }) => ({
    payload,
    meta: addTrackingMeta(`CARD_OPTION_${payload.limits[0]?.resourceId}`),
  }),
);

/** Resolves with the PIN. `mfaToken` is the one that the check by SMS gave. */
export const fetchCardPinCode = createAction<{ accountId: string; cardId: string; mfaToken: string }>(
  'fetchCardPinCode',
);
/** `code` is the end of the card's number. Resolves with the active card, or with the error. */
export const activateCard = createAction<{ card: Card; code: string }>('activateCard');
