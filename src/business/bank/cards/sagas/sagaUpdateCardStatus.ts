/*
 * Carries a new card status to the bank and settles the change that the screen already shows. On
 * success the list gets the status and an older failure alert is removed; on failure an alert
 * appears and the list keeps the former status. Either way the pending change ends last: an ACT
 * card being locked shows BLO meanwhile, and falls back to ACT if the bank refuses.
 */
import { call, put, select } from 'redux-saga/effects';
import { fetchCardLimits, type updateCardStatus } from '@/business/bank/cards/cardsActions';
import { cardsApi } from '@/business/bank/cards/cardsApi';
import { enumCardStatusCode } from '@/business/bank/cards/cardsConstants';
import { selectCardById } from '@/business/bank/cards/cardsSelectors';
import { endCardChange, setCard } from '@/business/bank/cards/cardsSlice';
import type { Card } from '@/business/bank/cards/cardsTypes';
import { orderCardStatus } from '@/business/bank/cards/sagas/orderCardStatus';
import { untilBlockedForGood } from '@/business/bank/cards/sagas/untilBlockedForGood';
import {
  type AlertState,
  deleteAlertMessage,
  EnumTypeAlert,
  selectAlert,
  setAlertMessage,
} from '@/core/alerts/alertSlice';
import { getErrorText } from '@/core/errors/getErrorText';
import { type TextKey, t } from '@/core/texts/I18n';

type Action = ReturnType<typeof updateCardStatus>;

/**
 * A status without an entry gets the text of the error itself.
 */
const FAILURES: { [Status in enumCardStatusCode]?: TextKey } = {
  CAN: 'errors.front.card_stolen_failed',
  BLO: 'errors.front.card_block_failed',
  ACT: 'errors.front.card_active_failed',
};

/** From an earlier try, the alert would deny for seconds what the card shows. */
export function* takeBackFailure(status: enumCardStatusCode) {
  // The alert is recognised by its translated title, so this has to use the same texts as the
  // alert set in `changeStatus`. An alert about another status or subject stays.
  const failure = FAILURES[status];
  const { title }: AlertState = yield select(selectAlert);
  if (failure && title === t(failure)) yield put(deleteAlertMessage());
}

function* changeStatus(card: Card, status: Action['payload']['status']) {
  const { accountId, id } = card;
  try {
    // Throws if the order fails, so the steps below run after success alone.
    yield* orderCardStatus(call(cardsApi.putCardStatus, { accountId, cardId: id, status }), card, status);
    yield put(setCard({ id, statusCode: status }));
    yield* takeBackFailure(status);
    // The status decides on the limits that the bank grants. A cancelled card has none.
    if (status !== enumCardStatusCode.CANCELLED) yield put(fetchCardLimits({ accountId, cardId: id }));
  } catch (error) {
    const failure = FAILURES[status];
    const title = failure ? t(failure) : getErrorText(error);
    yield put(setAlertMessage({ title, type: EnumTypeAlert.Error }));
  }
}

/** `asked` is the store as it was at the press: the sign-out takes the card away. */
export function* sagaUpdateCardStatus(
  { payload: { id, status } }: Action,
  _record: string,
  asked: Parameters<typeof selectCardById>[0],
) {
  try {
    const card = selectCardById(asked, { id });
    // Thrown outside `changeStatus`, so it sets no alert here and leaves the saga once the change
    // is ended.
    if (!card) throw new Error('Card not found');
    const change = call(changeStatus, card, status);
    // The cancellation itself runs unwrapped, as its own success is what marks the card as blocked
    // for good.
    yield status === enumCardStatusCode.CANCELLED ? change : untilBlockedForGood(id, change);
  } finally {
    // In `finally`, so that it also runs after an error or when the saga is cancelled; otherwise
    // the card would go on showing a status that nobody is sending.
    yield put(endCardChange({ cardId: id, statusCode: status }));
  }
}
