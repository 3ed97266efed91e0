/*
 * Reloads the company through `sagaFetchUserCorporate` and returns it, with the fetching flag
 * raised before the call and lowered whatever its outcome. A failure passes on to the caller.
 */
import { call, put } from 'redux-saga/effects';
import { setFetchingCorporate } from '@/business/corporate/corporateSlice';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { sagaFetchUserCorporate } from '@/business/corporate/sagas/sagaFetchUserCorporate';

export function* sagaCheckIdentityValid() {
  try {
    yield put(setFetchingCorporate(true));
    const corporate: Corporate = yield call(sagaFetchUserCorporate);
    return corporate;
  } finally {
    yield put(setFetchingCorporate(false));
  }
}
