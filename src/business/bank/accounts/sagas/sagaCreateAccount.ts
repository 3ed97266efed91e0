import { call, put } from 'redux-saga/effects';
import type { createAccount } from '@/business/bank/accounts/accountsActions';
import { accountsApi } from '@/business/bank/accounts/accountsApi';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { alertOf } from '@/core/alerts/alertOf';

export function* sagaCreateAccount({ payload }: ReturnType<typeof createAccount>) {
  try {
    const account: BankAccount = yield call(accountsApi.postAccount, payload);
    return account;
  } catch (error) {
    yield put(alertOf(error, 'errors.front.unknown_error'));
    return error;
  }
}
