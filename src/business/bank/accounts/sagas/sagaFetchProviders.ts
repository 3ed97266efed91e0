/*
 * Passes the whole payload on as the query for providers and stores the answer. If the call
 * throws, `setProviders` isn't put and the error goes to `withAlert`.
 */
import { call, put } from 'redux-saga/effects';
import type { fetchProviders } from '@/business/bank/accounts/aggregationActions';
import { aggregationApi } from '@/business/bank/accounts/aggregationApi';
import { setProviders } from '@/business/bank/accounts/aggregationSlice';
import type { AggregationProvider } from '@/business/bank/accounts/aggregationTypes';
import { withAlert } from '@/core/sagas/withAlert';

export const sagaFetchProviders = withAlert(function* ({ payload }: ReturnType<typeof fetchProviders>) {
  const providers: AggregationProvider[] = yield call(aggregationApi.getProviders, payload);
  yield put(setProviders({ providers }));
});
