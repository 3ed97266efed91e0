/*
 * Loads the company afresh, chooses the form by the state of its cheque wallet, then stores and
 * returns the form's address. A failure at either request ends the saga before anything is stored
 * as the form.
 */
import { call, put } from 'redux-saga/effects';
import { CorporateApi } from '@/business/corporate/CorporateApi';
import { enumCorporateChecksWalletStatus } from '@/business/corporate/corporateConstants';
import { setChecksFormUrl } from '@/business/corporate/corporateSlice';
import type { ChecksFormUrl, Corporate } from '@/business/corporate/corporateTypes';
import { sagaFetchUserCorporate } from '@/business/corporate/sagas/sagaFetchUserCorporate';
import { withAlert } from '@/core/sagas/withAlert';

/** The form that deposits a cheque, or the one that first asks for the service. */
export const sagaFetchCorporateChecksFormUrl = withAlert(function* () {
  // Asks the server instead of the store, so that a wallet validated meanwhile counts.
  const { id, checksWallet }: Corporate = yield call(sagaFetchUserCorporate);
  // A company without a wallet, or with one in any other state, gets "onboarding".
  const form = checksWallet?.status === enumCorporateChecksWalletStatus.VALIDATED ? 'deposit' : 'onboarding';
  const checksFormUrl: ChecksFormUrl = yield call(CorporateApi.getChecksFormUrl, id, form);
  yield put(setChecksFormUrl(checksFormUrl));
  return checksFormUrl;
});
