/*
 * Sends the changed members of the company and stores the company that the server answers with,
 * instead of merging the changes itself. On failure the stored company stays as it was.
 */
import { call, put } from 'redux-saga/effects';
import { CorporateApi } from '@/business/corporate/CorporateApi';
import type { updateCorporate } from '@/business/corporate/corporateActions';
import { setCorporate, setFetchingCorporate } from '@/business/corporate/corporateSlice';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { withAlert } from '@/core/sagas/withAlert';

export const sagaUpdateCorporate = withAlert(function* ({ payload }: ReturnType<typeof updateCorporate>) {
  try {
    yield put(setFetchingCorporate(true));
    const corporate: Corporate = yield call(
      CorporateApi.patchCorporate,
      payload.corporate,
      payload.corporateId,
    );
    yield put(setCorporate({ corporate }));
    return corporate;
  } finally {
    // Runs before the error leaves the generator, so the flag is down by the time `withAlert`
    // handles it.
    yield put(setFetchingCorporate(false));
  }
});
