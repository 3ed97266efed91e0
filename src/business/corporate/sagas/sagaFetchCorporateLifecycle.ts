/*
 * Reads the company's lifecycle into the store, once or repeatedly after an identity check. The
 * single read catches nothing, so its failures reach whoever runs it.
 */
import { call, put, select } from 'redux-saga/effects';
import { CorporateApi } from '@/business/corporate/CorporateApi';
import { setCorporateLifecycle } from '@/business/corporate/corporateSlice';
import type { CorporateLifecycle } from '@/business/corporate/corporateTypes';
import { requireCorporateId } from '@/business/corporate/sagas/requireCorporate';
import { readUntilDone } from '@/core/sagas/readUntilDone';

export function* sagaFetchCorporateLifecycle() {
  const corporateId: string = yield select(requireCorporateId);
  const lifecycle: CorporateLifecycle = yield call(CorporateApi.getLifecycle, corporateId);
  yield put(setCorporateLifecycle(lifecycle));
  return lifecycle;
}

/**
 * Hands the saga over uncalled, since a generator runs through just once and every new read needs
 * a fresh one.
 */
export function* sagaReadAfterIdentityCheck() {
  yield readUntilDone(sagaFetchCorporateLifecycle);
}
