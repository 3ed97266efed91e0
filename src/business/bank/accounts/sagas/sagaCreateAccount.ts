import { call } from 'redux-saga/effects';
import type { createAccount } from '@/business/bank/accounts/accountsActions';
import { accountsApi } from '@/business/bank/accounts/accountsApi';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { giveError, withAlert } from '@/core/sagas/withAlert';

export const sagaCreateAccount = withAlert(
  function* ({ payload }: ReturnType<typeof createAccount>) {
    const account: BankAccount = yield call(accountsApi.postAccount, payload);
    return account;
  },
  { fallbackText: 'errors.front.unknown_error', gives: giveError },
);
