import { call, put } from 'redux-saga/effects';
import type { fetchProviders } from '@/business/bank/accounts/aggregationActions';
import { aggregationApi } from '@/business/bank/accounts/aggregationApi';
import { setProviders } from '@/business/bank/accounts/aggregationSlice';
import type { AggregationProvider } from '@/business/bank/accounts/aggregationTypes';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { getErrorText } from '@/core/errors/getErrorText';

export function* sagaFetchProviders({ payload }: ReturnType<typeof fetchProviders>) {
  try {
    const providers: AggregationProvider[] = yield call(aggregationApi.getProviders, payload);
    yield put(setProviders({ providers }));
  } catch (error) {
    const title = getErrorText(error, 'errors.front.load_data_failed');
    yield put(setAlertMessage({ title, type: EnumTypeAlert.Error }));
  }
}
