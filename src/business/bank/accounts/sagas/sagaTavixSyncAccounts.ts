import { all, call, put } from 'redux-saga/effects';
import { EnumAccountStatuses } from '@/business/bank/accounts/accountsConstants';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import type { tavixSyncAccounts } from '@/business/bank/accounts/aggregationActions';
import { aggregationApi } from '@/business/bank/accounts/aggregationApi';
import { sagaFetchAccounts } from '@/business/bank/accounts/sagas/sagaFetchAccounts';
import { sagaFetchTransactions } from '@/business/bank/transactions/sagas/sagaFetchTransactions';
import { fetchTransactions } from '@/business/bank/transactions/transactionsActions';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { getErrorText } from '@/core/errors/getErrorText';

/** Brings the accounts of a connection with their transactions, and gives these accounts. */
export function* sagaTavixSyncAccounts({ payload }: ReturnType<typeof tavixSyncAccounts>) {
  try {
    const synced: BankAccount[] = yield call(aggregationApi.postTavixSyncAccounts, payload);
    const accounts: BankAccount[] = yield call(sagaFetchAccounts);
    const connected = accounts.filter(
      ({ connectionId, status }) =>
        connectionId === payload.connectionId && status !== EnumAccountStatuses.DISCONNECTED,
    );
    yield all(connected.map(({ id }) => call(sagaFetchTransactions, fetchTransactions({ accountId: id }))));
    return synced;
  } catch (error) {
    yield put(setAlertMessage({ title: getErrorText(error), type: EnumTypeAlert.Error }));
    throw error;
  }
}
