import { call, put } from 'redux-saga/effects';
import type { fetchCardLimits } from '@/business/bank/cards/cardsActions';
import { cardsApi } from '@/business/bank/cards/cardsApi';
import { setCardLimits } from '@/business/bank/cards/cardsSlice';
import type { CardLimit } from '@/business/bank/cards/cardsTypes';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { t } from '@/core/texts/I18n';

type Action = ReturnType<typeof fetchCardLimits>;

export function* sagaFetchCardLimits({ payload: { accountId, cardId } }: Action) {
  const limits: CardLimit[] = yield call(cardsApi.getCardLimits, accountId, cardId);
  yield put(setCardLimits({ cardId, limits }));
}

/** For a load that nobody else waits for. */
export function* sagaReloadCardLimits(action: Action) {
  try {
    yield call(sagaFetchCardLimits, action);
  } catch {
    const title = t('errors.front.load_data_failed');
    yield put(setAlertMessage({ title, type: EnumTypeAlert.Error }));
  }
}
