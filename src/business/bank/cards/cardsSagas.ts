import { all, select } from 'redux-saga/effects';
import {
  activateCard,
  fetchCardLimits,
  fetchCardPinCode,
  fetchCards,
  refreshCards,
  updateCardLimits,
  updateCardStatus,
} from '@/business/bank/cards/cardsActions';
import { enumCardStatusCode } from '@/business/bank/cards/cardsConstants';
import { selectCurrentCard } from '@/business/bank/cards/cardsSelectors';
import type { Card } from '@/business/bank/cards/cardsTypes';
import { sagaActivateCard } from '@/business/bank/cards/sagas/sagaActivateCard';
import { sagaReloadCardLimits } from '@/business/bank/cards/sagas/sagaFetchCardLimits';
import { loadCards, sagaFetchCards } from '@/business/bank/cards/sagas/sagaFetchCards';
import { sagaFetchPinCode } from '@/business/bank/cards/sagas/sagaFetchPinCode';
import { sagaUpdateCardLimits } from '@/business/bank/cards/sagas/sagaUpdateCardLimits';
import { sagaUpdateCardStatus, takeBackFailure } from '@/business/bank/cards/sagas/sagaUpdateCardStatus';
import { readUntilDone } from '@/core/sagas/readUntilDone';
import { watch } from '@/core/sagas/watch';

/** Unsent behind a change that gets no answer, a stolen card would look blocked and go on paying. */
const overtakeForStolenCard = ({ payload }: ReturnType<typeof updateCardStatus>) =>
  payload.status === enumCardStatusCode.CANCELLED ? 'stolen' : 'locks';

function* sagaRefreshCards({ payload }: ReturnType<typeof refreshCards>) {
  yield readUntilDone(loadCards, payload.accountId);
  const card: Card | undefined = yield select(selectCurrentCard);
  if (card) yield* takeBackFailure(card.statusCode);
}

export function* cardsSagas() {
  yield all([
    // The sign-in asks for those of each own account.
    watch(fetchCards.type, sagaFetchCards, { recordOf: ({ payload }) => payload.accountId }),
    watch(refreshCards.type, sagaRefreshCards),
    watch(fetchCardLimits.type, sagaReloadCardLimits),
    watch(fetchCardPinCode.type, sagaFetchPinCode),
    // Ended by a later one, a change that the bank refuses would go on showing.
    watch(updateCardStatus.type, sagaUpdateCardStatus, {
      order: 'queue',
      recordOf: overtakeForStolenCard,
      outlastsSignOut: true,
    }),
    watch(updateCardLimits.type, sagaUpdateCardLimits, { order: 'queue', outlastsSignOut: true }),
    watch(activateCard.type, sagaActivateCard),
  ]);
}
