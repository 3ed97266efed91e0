import { all, call, put, retry } from 'redux-saga/effects';
import { accountsApi } from '@/business/bank/accounts/accountsApi';
import { setAccount } from '@/business/bank/accounts/accountsSlice';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { loadTransactions } from '@/business/bank/transactions/sagas/sagaFetchTransactions';
import type { readAfterTransfer } from '@/business/bank/transfers/transfersActions';
import { readAfterOrders } from '@/core/sagas/giveOrder';

const PAUSE = 5000;

function* loadAccount(accountId: string) {
  const load = call(accountsApi.getAccount, accountId);
  const account: BankAccount = yield* readAfterOrders('accounts', load);
  yield put(setAccount(account));
}

/**
 * Nobody has asked for it, so a failure leaves the account as it was, without a word. But whoever doesn't find the
 * transfer there gives it again: it is tried until it succeeds.
 */
export function* sagaReadAfterTransfer({ payload: { accountId } }: ReturnType<typeof readAfterTransfer>) {
  const loads = [loadAccount, loadTransactions];
  yield all(loads.map((load) => retry(Number.POSITIVE_INFINITY, PAUSE, load, accountId)));
}
