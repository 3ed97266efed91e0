import { call, put, select } from 'redux-saga/effects';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { requireCorporate } from '@/business/corporate/sagas/requireCorporate';
import { ServicesApi } from '@/business/tdae/ServicesApi';
import { setTdaeRecords } from '@/business/tdae/tdaeSlice';
import type { TdaeRecord } from '@/business/tdae/tdaeTypes';
import { giveError, withAlert } from '@/core/sagas/withAlert';

const load = withAlert(
  function* (corporateId: string) {
    const records: TdaeRecord[] = yield call(ServicesApi.apiFetchCorporateTdaeRecords, corporateId);
    yield put(setTdaeRecords(records));
    return records;
  },
  { text: { title: 'errors.title', message: 'errors.front.unknown_error' }, gives: giveError },
);

/** Loads the company's declarations. */
export function* sagaFetchCorporateRecords() {
  const { id }: Corporate = yield select(requireCorporate, 'sagaRequestTdaeRecords');
  return yield* load(id);
}
