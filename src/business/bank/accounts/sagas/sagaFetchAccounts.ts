import { call, put, select } from 'redux-saga/effects';
import { accountsApi } from '@/business/bank/accounts/accountsApi';
import { selectActiveAccountId } from '@/business/bank/accounts/accountsSelectors';
import { setAccounts, setActiveAccountId, setFetchingAccounts } from '@/business/bank/accounts/accountsSlice';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { alertOf } from '@/core/alerts/alertOf';
import { EnumTrackedEvents } from '@/core/analytics/EnumTrackedEvents';
import { reportFailure } from '@/core/analytics/reportFailure';
import { trackEvent } from '@/core/analytics/trackEvent';
import { readAfterOrders } from '@/core/sagas/giveOrder';

/**
 * A list brings the own account to the front, but not over one that the customer has picked meanwhile. `formerId` is the
 * active account from before.
 */
export function* storeAccounts(accounts: BankAccount[], formerId: string | null) {
  const activeId: string | null = yield select(selectActiveAccountId);
  yield put(setAccounts(accounts));
  const picked = accounts.find(({ id }) => id === activeId && id !== formerId);
  if (picked) yield put(setActiveAccountId({ accountId: picked.id }));
}

/** Gives the accounts in the order of the back end. Shows a failure, and throws it. */
export function* loadAccounts(formerId: string | null) {
  try {
    yield put(setFetchingAccounts(true));
    const accounts: BankAccount[] = yield* readAfterOrders('accounts', call(accountsApi.getAccounts));
    yield call(storeAccounts, accounts, formerId);
    yield put(trackEvent(EnumTrackedEvents.SIGN_IN_FETCH_ACCOUNTS_SUCCESS));
    return accounts;
  } catch (error) {
    yield put(alertOf(error));
    reportFailure(error, EnumTrackedEvents.SIGN_IN_FETCH_ACCOUNTS_FAIL);
    throw error;
  } finally {
    yield put(setFetchingAccounts(false));
  }
}

export function* sagaFetchAccounts() {
  const formerId: string | null = yield select(selectActiveAccountId);
  return (yield call(loadAccounts, formerId)) as BankAccount[];
}
