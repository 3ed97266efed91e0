/*
 * Loads an account's cards, picks the one to show and then reads the limits of each card that
 * isn't cancelled. The list is stored before the limits are asked for, because `setCardLimits`
 * skips a card that the store doesn't hold.
 */
import { all, call, put } from 'redux-saga/effects';
import { EnumReadyStatus } from '@/business/bank/accounts/accountsConstants';
import { fetchCardLimits, type fetchCards } from '@/business/bank/cards/cardsActions';
import { cardsApi } from '@/business/bank/cards/cardsApi';
import { EnumCardStatusPriority, enumCardStatusCode } from '@/business/bank/cards/cardsConstants';
import { setCards, setCardsReady, setCurrentCardId } from '@/business/bank/cards/cardsSlice';
import type { Card } from '@/business/bank/cards/cardsTypes';
import { sagaFetchCardLimits } from '@/business/bank/cards/sagas/sagaFetchCardLimits';
import { untilBlockedForGood } from '@/business/bank/cards/sagas/untilBlockedForGood';
import { alertOf } from '@/core/alerts/alertOf';
import { readAfterOrders } from '@/core/sagas/giveOrder';

const AFTER_ALL_OTHERS = 100;

/**
 * A status without a priority gets 100 and sorts last.
 */
const rank = ({ statusCode }: Card) => EnumCardStatusPriority[statusCode] ?? AFTER_ALL_OTHERS;

/** Gives the store all that the bank tells of the cards. */
export function* loadCards(accountId: string) {
  const reply: Card[] = yield* readAfterOrders('cards', call(cardsApi.getCards, accountId));
  // Sorts a copy, as `sort` works in place. CAN, ACT, BLO rank 4, 1, 2 and become ACT, BLO, CAN.
  const cards = [...reply].sort((a, b) => rank(a) - rank(b));
  yield put(setCards(cards));
  // With no cards, the former id stays.
  if (cards.length > 0) yield put(setCurrentCardId(cards[0].id));
  // The limits load side by side, and the first failure ends the rest and skips READY below.
  yield all(
    cards
      .filter(({ statusCode }) => statusCode !== enumCardStatusCode.CANCELLED)
      .map(({ id }) =>
        untilBlockedForGood(id, call(sagaFetchCardLimits, fetchCardLimits({ accountId, cardId: id }))),
      ),
  );
  yield put(setCardsReady(EnumReadyStatus.READY));
}

/** Never fails: the screens learn from the store that the cards are missing. */
export function* sagaFetchCards({ payload: { accountId } }: ReturnType<typeof fetchCards>) {
  try {
    yield put(setCardsReady(EnumReadyStatus.LOADING));
    yield call(loadCards, accountId);
  } catch (error) {
    // Cards stored before the failure stay in the list, even with this status.
    yield put(setCardsReady(EnumReadyStatus.ERROR));
    yield put(alertOf(error));
  }
}
