import { call, put } from 'redux-saga/effects';
import type { activateCard } from '@/business/bank/cards/cardsActions';
import { cardsApi } from '@/business/bank/cards/cardsApi';
import { enumCardStatusCode } from '@/business/bank/cards/cardsConstants';
import { setCard } from '@/business/bank/cards/cardsSlice';
import { alertOf } from '@/core/alerts/alertOf';

export function* sagaActivateCard({ payload: { card, code } }: ReturnType<typeof activateCard>) {
  try {
    yield call(cardsApi.activateCard, { accountId: card.accountId, cardId: card.resourceId, code });
    const statusCode = enumCardStatusCode.ACTIVE;
    yield put(setCard({ id: card.id, statusCode }));
    return { ...card, statusCode };
  } catch (error) {
    yield put(alertOf(error, 'errors.front.updateDataFailed'));
    return error;
  }
}
