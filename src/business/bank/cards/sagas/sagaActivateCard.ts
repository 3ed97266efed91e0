/*
 * Activates a card with the digits its holder typed, and records it as active in the store once
 * the order has gone through.
 */
import { call, put } from 'redux-saga/effects';
import type { activateCard } from '@/business/bank/cards/cardsActions';
import { cardsApi } from '@/business/bank/cards/cardsApi';
import { enumCardStatusCode } from '@/business/bank/cards/cardsConstants';
import { setCard } from '@/business/bank/cards/cardsSlice';
import { orderCardStatus } from '@/business/bank/cards/sagas/orderCardStatus';
import { giveError, withAlert } from '@/core/sagas/withAlert';

export const sagaActivateCard = withAlert(
  function* ({ payload: { card, code } }: ReturnType<typeof activateCard>) {
    const statusCode = enumCardStatusCode.ACTIVE;
    const order = call(cardsApi.activateCard, { accountId: card.accountId, cardId: card.resourceId, code });
    yield* orderCardStatus(order, card, statusCode);
    // Reached after success alone, as a failed order throws above. The returned copy spares the
    // caller a look into the store.
    yield put(setCard({ id: card.id, statusCode }));
    return { ...card, statusCode };
  },
  { fallbackText: 'errors.front.updateDataFailed', gives: giveError },
);
