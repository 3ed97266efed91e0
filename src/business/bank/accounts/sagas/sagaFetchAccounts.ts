import { call, put } from 'redux-saga/effects';
import { accountsApi } from '@/business/bank/accounts/accountsApi';
import { setAccounts, setFetchingAccounts } from '@/business/bank/accounts/accountsSlice';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { EnumTrackedEvents } from '@/core/analytics/EnumTrackedEvents';
import { trackAmplitude } from '@/core/analytics/trackAmplitude';
import { trackEvent } from '@/core/analytics/trackEvent';
import { getErrorText } from '@/core/errors/getErrorText';
import { logException } from '@/core/errors/logging';

/** Gives the accounts in the order of the back end. Shows a failure, and throws it. */
export function* sagaFetchAccounts() {
  try {
    yield put(setFetchingAccounts(true));
    const accounts: BankAccount[] = yield call(accountsApi.getAccounts);
    yield put(setAccounts(accounts));
    yield put(trackEvent(EnumTrackedEvents.SIGN_IN_FETCH_ACCOUNTS_SUCCESS));
    return accounts;
  } catch (error) {
    const title = getErrorText(error, 'errors.front.load_data_failed');
    yield put(setAlertMessage({ title, type: EnumTypeAlert.Error }));
    const eventType = EnumTrackedEvents.SIGN_IN_FETCH_ACCOUNTS_FAIL;
    logException(error, undefined, 'critical', eventType);
    trackAmplitude({ eventType, eventCategory: 'REDUX', eventData: { error } });
    throw error;
  } finally {
    yield put(setFetchingAccounts(false));
  }
}
