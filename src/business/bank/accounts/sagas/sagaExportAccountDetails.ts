import { call, put, select } from 'redux-saga/effects';
import { accountsApi } from '@/business/bank/accounts/accountsApi';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { requireInternalAccount } from '@/business/bank/accounts/requireInternalAccount';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { getErrorText } from '@/core/errors/getErrorText';

/** Always the own account's, as its screens also open while another one is active. */
export function* sagaExportAccountDetails() {
  try {
    const { id }: BankAccount = yield select(requireInternalAccount);
    yield call(accountsApi.exportAccountDetails, { accountId: id });
  } catch (error) {
    const title = getErrorText(error, 'errors.front.load_data_failed');
    yield put(setAlertMessage({ title, type: EnumTypeAlert.Error }));
  }
}
