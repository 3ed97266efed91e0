/*
 * Loads the activity details of the user's company, stores them and returns them. Any failure, a
 * user without a company included, gives null and no alert from here, and the details stored
 * earlier stay.
 */
import { call, put, select } from 'redux-saga/effects';
import { CorporateApi } from '@/business/corporate/CorporateApi';
import { setCorporateActivityDetails } from '@/business/corporate/corporateSlice';
import { requireCorporateId } from '@/business/corporate/sagas/requireCorporate';

export function* sagaFetchCorporateActivityDetails() {
  try {
    const corporateId: string = yield select(requireCorporateId);
    const details: { uri: string } = yield call(CorporateApi.getActivityDetails, corporateId);
    yield put(setCorporateActivityDetails(details));
    return details;
  } catch {
    return null;
  }
}
