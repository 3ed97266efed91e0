/*
 * Loads one account and stores it. When that fails, `isGone` decides between two ends: an account
 * that the list no longer holds is forgotten and the saga ends normally, while any other failure
 * marks the account as unreachable, logs the error and throws a `CustomError`.
 */
import { call, put, select } from 'redux-saga/effects';
import type { fetchAccount } from '@/business/bank/accounts/accountsActions';
import { accountsApi } from '@/business/bank/accounts/accountsApi';
import { EnumAccountStatuses } from '@/business/bank/accounts/accountsConstants';
import { isInternal, selectAccountById } from '@/business/bank/accounts/accountsSelectors';
import { setAccount } from '@/business/bank/accounts/accountsSlice';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { forgetAccount } from '@/business/bank/accounts/sagas/forgetAccount';
import { markUnreachable } from '@/business/bank/accounts/sagas/markUnreachable';
import { CustomError } from '@/core/errors/CustomError';
import { isError404 } from '@/core/errors/isError404';
import { logUnlessReported } from '@/core/errors/logging';
import { readAfterOrders } from '@/core/sagas/giveOrder';

/** Another phone may have disconnected it, or this one, and the answer got lost. A gateway answers 404, too. */
function* isGone(account: BankAccount | undefined, error: unknown) {
  // The own account is never taken for gone here, and the list is asked for only after a 404.
  if (!account || isInternal(account) || !isError404(error)) return false;
  try {
    const accounts: BankAccount[] = yield call(accountsApi.getAccounts);
    return !accounts.some(({ id }) => id === account.id);
  } catch {
    // Without the list nothing proves that the account is gone, so it counts as still there.
    return false;
  }
}

export function* sagaFetchAccount({ payload: { accountId } }: ReturnType<typeof fetchAccount>) {
  try {
    // Thrown inside the `try`, so an empty id ends in the same `catch` as a failed request.
    if (!accountId) throw new Error('Invalid account id');
    const load = call(accountsApi.getAccount, accountId);
    const account: BankAccount = yield* readAfterOrders('accounts', load);
    yield put(setAccount(account));
  } catch (error) {
    const held: BankAccount | undefined = yield select(selectAccountById(accountId));
    if (yield* isGone(held, error)) {
      yield call(forgetAccount, accountId);
      return;
    }
    yield call(markUnreachable, accountId, EnumAccountStatuses.ZELTO_ERROR);
    logUnlessReported(error);
    // `log: false` because the original error has just gone through `logUnlessReported`.
    throw new CustomError({ message: `Error on Fetch Account : ${error}`, log: false });
  }
}
