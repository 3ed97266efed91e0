import { call, put } from 'redux-saga/effects';
import type { activateCard } from '@/business/bank/cards/cardsActions';
import { cardsApi } from '@/business/bank/cards/cardsApi';
import { enumCardStatusCode } from '@/business/bank/cards/cardsConstants';
import { setCard } from '@/business/bank/cards/cardsSlice';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { getErrorText } from '@/core/errors/getErrorText';

export function* sagaActivateCard({ payload: { card, code } }: ReturnType<typeof activateCard>) {
  try {
    yield call(cardsApi.activateCard, { accountId: card.accountId, cardId: card.resourceId, code });
    const statusCode = enumCardStatusCode.ACTIVE;
    yield put(setCard({ id: card.id, statusCode }));
    return { ...card, statusCode };
  } catch (error) {
    const title = getErrorText(error, 'errors.front.updateDataFailed');
    yield put(setAlertMessage({ title, type: EnumTypeAlert.Error }));
    return error;
  }
}
