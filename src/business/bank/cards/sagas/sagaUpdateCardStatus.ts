import { call, put, select } from 'redux-saga/effects';
import { fetchCardLimits, type updateCardStatus } from '@/business/bank/cards/cardsActions';
import { cardsApi } from '@/business/bank/cards/cardsApi';
import { selectCardById } from '@/business/bank/cards/cardsSelectors';
import { endCardChange, setCard } from '@/business/bank/cards/cardsSlice';
import type { Card } from '@/business/bank/cards/cardsTypes';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { getErrorText } from '@/core/errors/getErrorText';
import { t } from '@/core/texts/I18n';

type Action = ReturnType<typeof updateCardStatus>;

function getFailureText(status: Action['payload']['status'], error: unknown): string {
  if (status === 'CAN') return t('errors.front.card_stolen_failed');
  if (status === 'BLO') return t('errors.front.card_block_failed');
  if (status === 'ACT') return t('errors.front.card_active_failed');
  return getErrorText(error);
}

export function* sagaUpdateCardStatus({ payload: { id, status } }: Action) {
  try {
    const card: Card | undefined = yield select(selectCardById, { id });
    if (!card) throw new Error('Card not found');
    try {
      yield call(cardsApi.putCardStatus, { accountId: card.accountId, cardId: id, status });
      yield put(setCard({ id, statusCode: status }));
      // The status decides on the limits that the bank grants.
      yield put(fetchCardLimits({ accountId: card.accountId, cardId: id }));
    } catch (error) {
      const title = getFailureText(status, error);
      yield put(setAlertMessage({ title, type: EnumTypeAlert.Error }));
    }
  } finally {
    yield put(endCardChange({ cardId: id }));
  }
}
