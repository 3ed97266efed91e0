import { call, put, select } from 'redux-saga/effects';
import { CorporateApi } from '@/business/corporate/CorporateApi';
import { fetchCorporateLifecycle } from '@/business/corporate/corporateActions';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { requireCorporate } from '@/business/corporate/sagas/requireCorporate';

export function* sagaSubmitCorporateOnboardingActivity() {
  const { id }: Corporate = yield select(requireCorporate, 'sagaSubmitCorporateOnboardingActivity');
  yield call(CorporateApi.submitOnboardingActivity, id);
  // The list of steps may still be open, and would offer the questionnaire again.
  yield put(fetchCorporateLifecycle());
}
