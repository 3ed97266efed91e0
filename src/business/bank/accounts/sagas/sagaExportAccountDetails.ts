import { call, put, select } from 'redux-saga/effects';
import { accountsApi } from '@/business/bank/accounts/accountsApi';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { requireInternalAccount } from '@/business/bank/accounts/requireInternalAccount';
import { alertOf } from '@/core/alerts/alertOf';

/** Always the own account's, as its screens also open while another one is active. */
export function* sagaExportAccountDetails() {
  try {
    const { id }: BankAccount = yield select(requireInternalAccount);
    yield call(accountsApi.exportAccountDetails, { accountId: id });
  } catch (error) {
    yield put(alertOf(error));
  }
}
