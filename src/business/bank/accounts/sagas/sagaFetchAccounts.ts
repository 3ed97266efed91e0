import { call, put } from 'redux-saga/effects';
import { accountsApi } from '@/business/bank/accounts/accountsApi';
import { setAccounts, setFetchingAccounts } from '@/business/bank/accounts/accountsSlice';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { alertOf } from '@/core/alerts/alertOf';
import { EnumTrackedEvents } from '@/core/analytics/EnumTrackedEvents';
import { reportFailure } from '@/core/analytics/reportFailure';
import { trackEvent } from '@/core/analytics/trackEvent';

/** Gives the accounts in the order of the back end. Shows a failure, and throws it. */
export function* sagaFetchAccounts() {
  try {
    yield put(setFetchingAccounts(true));
    const accounts: BankAccount[] = yield call(accountsApi.getAccounts);
    yield put(setAccounts(accounts));
    yield put(trackEvent(EnumTrackedEvents.SIGN_IN_FETCH_ACCOUNTS_SUCCESS));
    return accounts;
  } catch (error) {
    yield put(alertOf(error));
    reportFailure(error, EnumTrackedEvents.SIGN_IN_FETCH_ACCOUNTS_FAIL);
    throw error;
  } finally {
    yield put(setFetchingAccounts(false));
  }
}
