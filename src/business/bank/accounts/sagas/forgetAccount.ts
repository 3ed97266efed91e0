import { put } from 'redux-saga/effects';
import { removeAccount } from '@/business/bank/accounts/accountsSlice';
import { removeTransactions } from '@/business/bank/transactions/transactionsSlice';

/** An account at another bank is connected no more: its transactions go with it. */
export function* forgetAccount(accountId: string) {
  yield put(removeAccount({ accountId }));
  yield put(removeTransactions({ accountId }));
}
