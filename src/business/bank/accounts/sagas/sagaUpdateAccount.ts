/*
 * Patches an account as an order keyed by its id, then stores and returns the answer of the back
 * end rather than the payload.
 */
import { call, put } from 'redux-saga/effects';
import type { updateAccount } from '@/business/bank/accounts/accountsActions';
import { accountsApi } from '@/business/bank/accounts/accountsApi';
import { EnumAccountStatuses } from '@/business/bank/accounts/accountsConstants';
import { setAccount } from '@/business/bank/accounts/accountsSlice';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { fetchTransactions } from '@/business/bank/transactions/transactionsActions';
import { giveOrder } from '@/core/sagas/giveOrder';
import { withAlert } from '@/core/sagas/withAlert';

/** Gives the account as stored. */
export const sagaUpdateAccount = withAlert(
  function* ({ payload }: ReturnType<typeof updateAccount>) {
    const order = call(accountsApi.patchAccount, payload);
    const account: BankAccount = yield* giveOrder(`accounts/${payload.id}`, order);
    yield put(setAccount(account));
    // Looks at the status in the answer, not at the one that was sent. The transactions are only
    // requested here: the account is returned without waiting for them.
    if (account.status === EnumAccountStatuses.ACT) yield put(fetchTransactions({ accountId: account.id }));
    return account;
  },
  { fallbackText: 'errors.front.unknown_error' },
);
