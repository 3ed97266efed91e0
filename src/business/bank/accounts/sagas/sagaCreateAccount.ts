import { call, put } from 'redux-saga/effects';
import type { createAccount } from '@/business/bank/accounts/accountsActions';
import { accountsApi } from '@/business/bank/accounts/accountsApi';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { getErrorText } from '@/core/errors/getErrorText';

export function* sagaCreateAccount({ payload }: ReturnType<typeof createAccount>) {
  try {
    const account: BankAccount = yield call(accountsApi.postAccount, payload);
    return account;
  } catch (error) {
    yield put(setAlertMessage({ title: getErrorText(error), type: EnumTypeAlert.Error }));
    return error;
  }
}
