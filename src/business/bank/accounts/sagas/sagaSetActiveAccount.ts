/*
 * Makes an account the active one and asks for its current data, without waiting for them. An
 * empty id throws before either action is put.
 */
import { put } from 'redux-saga/effects';
import { fetchAccount, type setActiveAccount } from '@/business/bank/accounts/accountsActions';
import { isNoAccount } from '@/business/bank/accounts/accountsConstants';
import { setActiveAccountId } from '@/business/bank/accounts/accountsSlice';
import { CustomError } from '@/core/errors/CustomError';
import { logUnlessReported } from '@/core/errors/logging';

/** Switches at once: what the back end knows of the account arrives later. */
export function* sagaSetActiveAccount({ payload: { accountId } }: ReturnType<typeof setActiveAccount>) {
  if (!accountId) {
    const error = new Error('Invalid account id');
    logUnlessReported(error);
    throw new CustomError({ message: `Error on Fetch Account : ${error}`, log: false });
  }
  // An id that stands for no account becomes active like any other, but there is nothing to fetch
  // for it.
  if (!isNoAccount(accountId)) yield put(fetchAccount({ accountId }));
  yield put(setActiveAccountId({ accountId }));
}
