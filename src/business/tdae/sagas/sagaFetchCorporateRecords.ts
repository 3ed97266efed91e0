import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';
import { ServicesApi } from '@/business/tdae/ServicesApi';
import { showFailure } from '@/business/tdae/sagas/alerts';
import { getTdaeCorporateId } from '@/business/tdae/sagas/getTdaeCorporateId';
import { setTdaeRecords } from '@/business/tdae/tdaeSlice';
import type { TdaeRecord, TdaeRecordsResult } from '@/business/tdae/tdaeTypes';

/** Loads the company's declarations. */
export function* sagaFetchCorporateRecords(): SagaIterator<TdaeRecordsResult> {
  const corporateId: string = yield select(getTdaeCorporateId, 'sagaRequestTdaeRecords');
  try {
    const records: TdaeRecord[] = yield call(ServicesApi.apiFetchCorporateTdaeRecords, corporateId);
    yield put(setTdaeRecords(records));
    return records;
  } catch (error) {
    yield showFailure(error, { title: 'errors.title', message: 'errors.front.unknown_error' });
    return error as Error;
  }
}
