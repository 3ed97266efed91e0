import { call, select } from 'redux-saga/effects';
import { CorporateApi } from '@/business/corporate/CorporateApi';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { requireCorporate } from '@/business/corporate/sagas/requireCorporate';

export function* sagaSubmitCorporateOnboardingActivity() {
  const { id }: Corporate = yield select(requireCorporate, 'sagaSubmitCorporateOnboardingActivity');
  yield call(CorporateApi.submitOnboardingActivity, id);
}
