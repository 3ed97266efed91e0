/*
 * Loads the user's SEPA details into the store and returns nothing. Failures are swallowed, so a
 * caller cannot tell them from success except by the store, which then keeps what it had.
 */
import { call, put, select } from 'redux-saga/effects';
import { BillingApi } from '@/business/corporate/BillingApi';
import { setCorporateUserSepaDetails } from '@/business/corporate/corporateSlice';
import type { UserSepaDetails } from '@/business/corporate/corporateTypes';
import { requireCorporateId } from '@/business/corporate/sagas/requireCorporate';

export function* sagaFetchCorporateUserSepaDetails() {
  try {
    const corporateId: string = yield select(requireCorporateId);
    const details: UserSepaDetails = yield call(BillingApi.getCorporateUserSepaDetails, corporateId);
    yield put(setCorporateUserSepaDetails(details));
  } catch {
    // The screen sees that the details are missing.
  }
}
