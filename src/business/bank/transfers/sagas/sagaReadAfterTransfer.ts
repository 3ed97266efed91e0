/*
 * Reads an account and its transactions again after a transfer, side by side and each through
 * `readUntilDone`. The account is put in the store here, whereas `loadTransactions` brings its own
 * saga.
 */
import { all, call, put } from 'redux-saga/effects';
import { accountsApi } from '@/business/bank/accounts/accountsApi';
import { setAccount } from '@/business/bank/accounts/accountsSlice';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { loadTransactions } from '@/business/bank/transactions/sagas/sagaFetchTransactions';
import type { readAfterTransfer } from '@/business/bank/transfers/transfersActions';
import { readAfterOrders } from '@/core/sagas/giveOrder';
import { readUntilDone } from '@/core/sagas/readUntilDone';

function* loadAccount(accountId: string) {
  // Nothing is requested yet: `call` only builds the effect, which is handed to `readAfterOrders`.
  const load = call(accountsApi.getAccount, accountId);
  const account: BankAccount = yield* readAfterOrders('accounts', load);
  yield put(setAccount(account));
}

/** Whoever doesn't find the transfer on the account gives it again. */
export function* sagaReadAfterTransfer({ payload: { accountId } }: ReturnType<typeof readAfterTransfer>) {
  // `all` waits for both, and an error that escaped from one would cancel the other.
  yield all([readUntilDone(loadAccount, accountId), readUntilDone(loadTransactions, accountId)]);
}
