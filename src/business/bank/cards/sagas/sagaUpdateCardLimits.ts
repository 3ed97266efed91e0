/*
 * Sends changed limits to the bank one after the other and settles the pending change of each. A
 * confirmed limit goes into the list before its change is ended, so the screen passes from one to
 * the other without a jump. A refused one leaves the list alone, and the former value shows again.
 */
import { call, put } from 'redux-saga/effects';
import { fetchCardLimits, type updateCardLimits } from '@/business/bank/cards/cardsActions';
import { cardsApi } from '@/business/bank/cards/cardsApi';
import { selectCardById } from '@/business/bank/cards/cardsSelectors';
import { endCardChange, updateCardLimit } from '@/business/bank/cards/cardsSlice';
import type { CardLimit } from '@/business/bank/cards/cardsTypes';
import { orderOnCard } from '@/business/bank/cards/sagas/orderOnCard';
import { untilBlockedForGood } from '@/business/bank/cards/sagas/untilBlockedForGood';
import { alertOf } from '@/core/alerts/alertOf';
import { logErrorMessage } from '@/core/errors/logging';

type Reply = Awaited<ReturnType<typeof cardsApi.patchCardLimit>>;

/** Behind a limit that the card doesn't have, no other is sent. `asked` outlasts the sign-out. */
export function* sagaUpdateCardLimits(
  { payload: { accountId, limits } }: ReturnType<typeof updateCardLimits>,
  _record: string,
  asked: Parameters<typeof selectCardById>[0],
) {
  for (const [index, limit] of limits.entries()) {
    const { cardId, resourceId } = limit;
    // Looked up in `asked` and not in the current store, which may have lost the card since.
    const card = selectCardById(asked, { id: cardId });
    if (!card?.limits.some((held) => held.resourceId === resourceId)) {
      logErrorMessage('Card limit not found', { cardId, resourceId, accountId });
      yield put(alertOf(undefined, 'errors.front.unknown_error'));
      // Starts at the missing limit itself: if the second of three is unknown, the first has been
      // sent, and the changes of the second and third are ended here.
      for (const unsent of limits.slice(index)) yield put(endCardChange({ cardId, limit: unsent }));
      return;
    }
    // A failure is turned into an alert inside the call, so the loop goes on with the next limit.
    yield untilBlockedForGood(cardId, call(sagaUpdateCardLimit, accountId, limit));
    yield put(endCardChange({ cardId, limit }));
  }
}

function* sagaUpdateCardLimit(accountId: string, limit: CardLimit) {
  const { cardId, resourceId, parametersRule } = limit;
  const findIn = (limits?: CardLimit[]) => limits?.find((each) => each.resourceId === resourceId);
  try {
    const { result }: Reply = yield* orderOnCard<Reply>(
      { accountId, id: cardId },
      call(cardsApi.patchCardLimit, accountId, cardId, resourceId, limit),
      async () => {
        const cardLimits = await cardsApi.getCardLimits(accountId, cardId);
        // Compares the value alone: after asking for 500, a fresh read that shows 500 counts as
        // done, whatever remains to spend.
        const isDone = findIn(cardLimits)?.parametersRule.value === parametersRule.value;
        return isDone ? { result: { cardLimits } } : undefined;
      },
    );
    const told = findIn(result?.cardLimits);
    // A reply that lacks this limit, or its rule, leaves the one that was sent.
    const confirmed = told?.parametersRule ? told : limit;
    // `cardId` is set again because limits from the reply to the change haven't passed through
    // `getCardLimits`.
    yield put(updateCardLimit({ cardId, limit: { ...confirmed, cardId } }));
    // What is left changes with the ceiling: with the former rest, a wrong amount would look spent.
    if (confirmed === limit) yield put(fetchCardLimits({ accountId, cardId }));
  } catch (error) {
    yield put(alertOf(error, 'errors.front.unknown_error'));
  }
}
