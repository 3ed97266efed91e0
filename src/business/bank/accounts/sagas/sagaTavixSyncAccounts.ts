import { all, call } from 'redux-saga/effects';
import { EnumAccountStatuses } from '@/business/bank/accounts/accountsConstants';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import type { tavixSyncAccounts } from '@/business/bank/accounts/aggregationActions';
import { aggregationApi } from '@/business/bank/accounts/aggregationApi';
import { sagaFetchAccounts } from '@/business/bank/accounts/sagas/sagaFetchAccounts';
import { sagaFetchTransactions } from '@/business/bank/transactions/sagas/sagaFetchTransactions';
import { fetchTransactions } from '@/business/bank/transactions/transactionsActions';
import { withAlert } from '@/core/sagas/withAlert';

/** Brings the accounts of a connection with their transactions, and gives these accounts. */
export const sagaTavixSyncAccounts = withAlert(
  function* ({ payload }: ReturnType<typeof tavixSyncAccounts>) {
    const synced: BankAccount[] = yield call(aggregationApi.postTavixSyncAccounts, payload);
    const accounts: BankAccount[] = yield call(sagaFetchAccounts);
    const connected = accounts.filter(
      ({ connectionId, status }) =>
        connectionId === payload.connectionId && status !== EnumAccountStatuses.DISCONNECTED,
    );
    yield all(connected.map(({ id }) => call(sagaFetchTransactions, fetchTransactions({ accountId: id }))));
    return synced;
  },
  { fallbackText: 'errors.front.unknown_error' },
);
