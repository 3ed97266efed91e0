/*
 * Loads the limits of one card into the store, in two ways: bare, for a caller that handles the
 * failure itself, and wrapped with an alert, for a load that stands alone.
 */
import { call, put, select } from 'redux-saga/effects';
import type { fetchCardLimits } from '@/business/bank/cards/cardsActions';
import { cardsApi } from '@/business/bank/cards/cardsApi';
import { selectCardById } from '@/business/bank/cards/cardsSelectors';
import { setCardLimits } from '@/business/bank/cards/cardsSlice';
import type { Card, CardLimit } from '@/business/bank/cards/cardsTypes';
import { untilBlockedForGood } from '@/business/bank/cards/sagas/untilBlockedForGood';
import { readAfterOrders } from '@/core/sagas/giveOrder';
import { withAlert } from '@/core/sagas/withAlert';

type Action = ReturnType<typeof fetchCardLimits>;

/**
 * Lets a failure through, which `loadCards` relies on to fail as a whole.
 */
export function* sagaFetchCardLimits({ payload: { accountId, cardId } }: Action) {
  const limits: CardLimit[] = yield* readAfterOrders(
    'cards',
    call(cardsApi.getCardLimits, accountId, cardId),
  );
  yield put(setCardLimits({ cardId, limits }));
}

const loadOrTell = withAlert(sagaFetchCardLimits, { text: 'errors.front.load_data_failed' });

/** For a load by itself, which nobody else waits for. */
export function* sagaReloadCardLimits(action: Action) {
  // An order that ends after the sign-out asks for them, too.
  const card: Card | undefined = yield select(selectCardById, { id: action.payload.cardId });
  // Without the card there is nowhere to put the limits, and a request would serve nothing.
  if (!card) return;
  yield untilBlockedForGood(action.payload.cardId, call(loadOrTell, action));
}
