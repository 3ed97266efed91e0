/*
 * Loads the page that follows those in the store for an account, and adds it if the store still
 * has the token it was requested with. The state is therefore read both before and after the
 * request. A failed request throws and adds nothing.
 */
import { call, put, select } from 'redux-saga/effects';
import type { loadNextPageTransactions } from '@/business/bank/transactions/transactionsActions';
import { transactionsApi } from '@/business/bank/transactions/transactionsApi';
import { selectTransactionStateByAccountId } from '@/business/bank/transactions/transactionsSelectors';
import { addTransactions } from '@/business/bank/transactions/transactionsSlice';
import type { AccountTransactions, TransactionsPage } from '@/business/bank/transactions/transactionsTypes';

export function* sagaLoadNextPageTransactions({
  payload: { accountId },
}: ReturnType<typeof loadNextPageTransactions>) {
  const before: AccountTransactions | undefined = yield select(selectTransactionStateByAccountId, {
    accountId,
  });
  // Without a held account or a further page there is no token, and nothing is requested.
  if (!before?.nextPageToken) return;
  const page: TransactionsPage = yield call(transactionsApi.getTransactions, accountId, before.nextPageToken);
  // The first read is only a snapshot: with token A then and B now, the page for A is dropped.
  const now: AccountTransactions | undefined = yield select(selectTransactionStateByAccountId, { accountId });
  // After a reload the page would leave a hole, after a removal it would bring the account back.
  if (now?.nextPageToken === before.nextPageToken) yield put(addTransactions({ accountId, ...page }));
}
