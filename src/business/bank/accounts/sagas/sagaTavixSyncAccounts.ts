import { all, call, delay, race, select } from 'redux-saga/effects';
import {
  isAccountFailed,
  isAccountSynchronized,
  isAccountSyncing,
} from '@/business/bank/accounts/accountStatuses';
import { accountsApi } from '@/business/bank/accounts/accountsApi';
import { EnumAccountStatuses } from '@/business/bank/accounts/accountsConstants';
import { selectAccounts } from '@/business/bank/accounts/accountsSelectors';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import type { tavixSyncAccounts } from '@/business/bank/accounts/aggregationActions';
import { aggregationApi } from '@/business/bank/accounts/aggregationApi';
import { selectAggregationSelectedProvider } from '@/business/bank/accounts/aggregationSelectors';
import type { AggregationProvider } from '@/business/bank/accounts/aggregationTypes';
import { loadAccounts, storeAccounts } from '@/business/bank/accounts/sagas/sagaFetchAccounts';
import { sagaFetchTransactions } from '@/business/bank/transactions/sagas/sagaFetchTransactions';
import { fetchTransactions } from '@/business/bank/transactions/transactionsActions';
import { mergeById } from '@/core/lists/mergeById';
import { attempt } from '@/core/sagas/attempt';
import { giveOrder } from '@/core/sagas/giveOrder';
import { giveNothing, withAlert } from '@/core/sagas/withAlert';

/** Milliseconds: what takes longer is loaded by the bank tab. */
const PATIENCE = 5000;

const FALLBACK = { fallbackText: 'errors.front.unknown_error' } as const;

const loadTransactions = withAlert(sagaFetchTransactions, { ...FALLBACK, gives: giveNothing });

const isOf = (connectionId: string) => (account: BankAccount) => account.connectionId === connectionId;
const isConnected = ({ status }: BankAccount) => status !== EnumAccountStatuses.DISCONNECTED;
const isUpToDate = ({ status }: BankAccount) =>
  isAccountSyncing(status) || (isAccountSynchronized(status) && !isAccountFailed(status));

/** A renewed connection had its accounts before, but they were no longer synchronised. */
async function findSynchronised(connectionId: string): Promise<BankAccount[] | undefined> {
  const accounts = (await accountsApi.getAccounts()).filter(isOf(connectionId)).filter(isConnected);
  return accounts.length > 0 && accounts.every(isUpToDate) ? accounts : undefined;
}

function* loadMore(synced: BankAccount[]) {
  yield call(attempt, call(loadAccounts, null));
  const accounts: BankAccount[] = yield select(selectAccounts);
  const loaded = accounts.filter(({ id }) => synced.some((account) => account.id === id)).filter(isConnected);
  yield all(loaded.map(({ id }) => call(loadTransactions, fetchTransactions({ accountId: id }))));
}

/**
 * Brings the accounts of a connection with their transactions, and gives these accounts. What doesn't load afterwards is
 * only told: whoever connects the bank once more has each account twice.
 */
export const sagaTavixSyncAccounts = withAlert(function* ({ payload }: ReturnType<typeof tavixSyncAccounts>) {
  const { connectionId } = payload;
  const known: BankAccount[] = yield select(selectAccounts);
  const bank: AggregationProvider | undefined = yield select(selectAggregationSelectedProvider);
  // Whoever adds a bank a second time makes another connection of it.
  const subject = known.some(isOf(connectionId)) ? connectionId : bank?.id;
  const order = call(aggregationApi.postTavixSyncAccounts, payload);
  const synced: BankAccount[] = yield* giveOrder(`accounts/synchronised/${subject}`, order, () =>
    findSynchronised(connectionId),
  );

  // The customer may have left for the bank tab meanwhile: the account in front stays there.
  yield call(storeAccounts, mergeById(synced, yield select(selectAccounts)), null);
  yield race([call(loadMore, synced), delay(PATIENCE)]);
  return synced;
}, FALLBACK);
