import { call, put, select } from 'redux-saga/effects';
import { CorporateApi } from '@/business/corporate/CorporateApi';
import { fetchCorporateLifecycle } from '@/business/corporate/corporateActions';
import { setActivityUnreported } from '@/business/corporate/corporateSlice';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { requireCorporate } from '@/business/corporate/sagas/requireCorporate';

/** Tells that the questionnaire was sent. */
export function* sagaSubmitCorporateOnboardingActivity() {
  yield put(setActivityUnreported(true));
  const { id }: Corporate = yield select(requireCorporate, 'sagaSubmitCorporateOnboardingActivity');
  yield call(CorporateApi.submitOnboardingActivity, id);
  yield put(setActivityUnreported(false));
  // The list of steps may still be open, and would offer the questionnaire again.
  yield put(fetchCorporateLifecycle());
}
