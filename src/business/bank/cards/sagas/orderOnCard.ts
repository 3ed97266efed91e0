import { type CallEffect, put, select } from 'redux-saga/effects';
import { refreshCards } from '@/business/bank/cards/cardsActions';
import { selectCardById } from '@/business/bank/cards/cardsSelectors';
import type { Card } from '@/business/bank/cards/cardsTypes';
import { orderState } from '@/core/sagas/giveOrder';

/**
 * Gives an order that changes something of a card. After a failure the card may be other than it shows: without an
 * answer it may be locked by now, and a refusal may mean that another phone has blocked it.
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
    if (shown) yield put(refreshCards({ accountId }));
    throw error;
  }
}
