import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { requireCorporate } from '@/business/corporate/sagas/requireCorporate';
import { ServicesApi } from '@/business/tdae/ServicesApi';
import { showFailure } from '@/business/tdae/sagas/alerts';
import { setTdaeRecords } from '@/business/tdae/tdaeSlice';
import type { TdaeRecord, TdaeRecordsResult } from '@/business/tdae/tdaeTypes';

/** Loads the company's declarations. */
export function* sagaFetchCorporateRecords(): SagaIterator<TdaeRecordsResult> {
  const { id: corporateId }: Corporate = yield select(requireCorporate, 'sagaRequestTdaeRecords');
  try {
    const records: TdaeRecord[] = yield call(ServicesApi.apiFetchCorporateTdaeRecords, corporateId);
    yield put(setTdaeRecords(records));
    return records;
  } catch (error) {
    yield showFailure(error, { title: 'errors.title', message: 'errors.front.unknown_error' });
    return error as Error;
  }
}
