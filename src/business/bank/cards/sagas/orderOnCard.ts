import { type CallEffect, put, select } from 'redux-saga/effects';
import { refreshCards } from '@/business/bank/cards/cardsActions';
import { selectCardById } from '@/business/bank/cards/cardsSelectors';
import type { Card } from '@/business/bank/cards/cardsTypes';
import { isRefusal, orderState } from '@/core/sagas/giveOrder';

/**
 * Gives an order that changes something of a card. Without an answer the card may by now be other than it shows, such as
 * locked while it pays.
 */
export function* orderOnCard<Reply>(
  { accountId, id }: Pick<Card, 'accountId' | 'id'>,
  order: CallEffect,
  find: () => Promise<Reply | undefined>,
) {
  try {
    return yield* orderState('cards', order, find);
  } catch (error) {
    // The sign-out takes the card away.
    const shown: Card | undefined = yield select(selectCardById, { id });
    if (shown && !isRefusal(error)) yield put(refreshCards({ accountId }));
    throw error;
  }
}
