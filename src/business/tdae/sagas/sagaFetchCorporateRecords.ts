/*
 * Fetches a company's declaration records and puts them into the store. The bare reader lets a
 * failure through to its caller, while the exported loader runs it inside a wrapper that marks the
 * load and handles the error. The reply to an order takes a shorter way: one record is updated in
 * place, and the whole list is read only if the reply names no period.
 */
import { call, put, select } from 'redux-saga/effects';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { requireCorporate } from '@/business/corporate/sagas/requireCorporate';
import { ServicesApi } from '@/business/tdae/ServicesApi';
import { setTdaeRecords, setTdaeRecordsLoad, updateTdaeRecord } from '@/business/tdae/tdaeSlice';
import type { TdaeRecord } from '@/business/tdae/tdaeTypes';
import { attempt } from '@/core/sagas/attempt';
import { readAfterOrders } from '@/core/sagas/giveOrder';
import { giveError, withAlert } from '@/core/sagas/withAlert';

/** For a saga that deals with a failure itself. */
export function* readRecords(corporateId: string) {
  const records: TdaeRecord[] = yield* readAfterOrders(
    'declaration',
    call(ServicesApi.apiFetchCorporateTdaeRecords, corporateId),
  );
  yield put(setTdaeRecords(records));
  return records;
}

/** Stores a period as an order has left it. The agency may answer without telling of it. */
export function* keepRecord(corporateId: string, reply: TdaeRecord | null) {
  // A reply of null and one without a sort key both count as telling nothing, as the sort key is
  // what names a period here.
  if (reply?.sortKey) yield put(updateTdaeRecord(reply));
  else yield call(attempt, call(readRecords, corporateId));
}

const load = withAlert(
  function* (corporateId: string) {
    yield put(setTdaeRecordsLoad('running'));
    try {
      return yield* readRecords(corporateId);
    } catch (error) {
      // Left at 'running', the mark would keep sagaFetchMissingDeclarations from reading again, as
      // it does so only at 'none'. The error is thrown on for withAlert.
      yield put(setTdaeRecordsLoad('none'));
      throw error;
    }
  },
  { text: { title: 'errors.title', message: 'errors.front.unknown_error' }, gives: giveError },
);

/** Loads the company's declarations. */
export function* sagaFetchCorporateRecords() {
  const { id }: Corporate = yield select(requireCorporate, 'sagaRequestTdaeRecords');
  return yield* load(id);
}
