import { call, put, select } from 'redux-saga/effects';
import { accountsApi } from '@/business/bank/accounts/accountsApi';
import { isNoAccount } from '@/business/bank/accounts/accountsConstants';
import { selectActiveAccountId } from '@/business/bank/accounts/accountsSelectors';
import { setAccounts, setActiveAccountId, setFetchingAccounts } from '@/business/bank/accounts/accountsSlice';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { alertOf } from '@/core/alerts/alertOf';
import { EnumTrackedEvents } from '@/core/analytics/EnumTrackedEvents';
import { reportFailure } from '@/core/analytics/reportFailure';
import { trackEvent } from '@/core/analytics/trackEvent';
import { readAfterOrders } from '@/core/sagas/giveOrder';

/**
 * A list brings the own account to the front, but only in place of `replaceableId`: any other active card has been
 * picked by the customer, and stays if it is still there.
 */
export function* storeAccounts(accounts: BankAccount[], replaceableId: string | null) {
  const activeId: string | null = yield select(selectActiveAccountId);
  yield put(setAccounts(accounts));
  if (!activeId || activeId === replaceableId) return;
  const isThere = isNoAccount(activeId) || accounts.some(({ id }) => id === activeId);
  if (isThere) yield put(setActiveAccountId({ accountId: activeId }));
}

/** Gives the accounts in the order of the back end. Shows a failure, and throws it. */
export function* loadAccounts(replaceableId: string | null) {
  try {
    yield put(setFetchingAccounts(true));
    const accounts: BankAccount[] = yield* readAfterOrders('accounts', call(accountsApi.getAccounts));
    yield call(storeAccounts, accounts, replaceableId);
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
