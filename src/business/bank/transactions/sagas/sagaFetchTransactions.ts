import { call, put } from 'redux-saga/effects';
import { EnumAccountStatuses } from '@/business/bank/accounts/accountsConstants';
import { markUnreachable } from '@/business/bank/accounts/sagas/markUnreachable';
import type { fetchTransactions } from '@/business/bank/transactions/transactionsActions';
import { transactionsApi } from '@/business/bank/transactions/transactionsApi';
import { EnumTransactionStatus } from '@/business/bank/transactions/transactionsConstants';
import { initializeTransactions } from '@/business/bank/transactions/transactionsSlice';
import type { BankTransaction, TransactionsPage } from '@/business/bank/transactions/transactionsTypes';
import { CustomError } from '@/core/errors/CustomError';
import { logUnlessReported } from '@/core/errors/logging';
import { readAfterOrders } from '@/core/sagas/giveOrder';

/** Loads the first page, and further ones as long as all that came is still pending at its end. */
function* loadFirstPages(accountId: string) {
  const data: BankTransaction[] = [];
  let nextPageToken: string | undefined;
  do {
    const page: TransactionsPage = yield call(transactionsApi.getTransactions, accountId, nextPageToken);
    if (page.data.length === 0) break;
    data.push(...page.data);
    nextPageToken = page.nextPageToken;
  } while (nextPageToken && data[data.length - 1].status === EnumTransactionStatus.Pending);
  return { data, nextPageToken };
}

/** Replaces the account's transactions, or leaves them as they are and throws. */
export function* loadTransactions(accountId: string) {
  const page: TransactionsPage = yield* readAfterOrders('accounts', call(loadFirstPages, accountId));
  yield put(initializeTransactions({ accountId, ...page }));
}

/** The same, and an account that takes too long says so. */
export function* sagaFetchTransactions({ payload: { accountId } }: ReturnType<typeof fetchTransactions>) {
  try {
    yield call(loadTransactions, accountId);
  } catch (error) {
    if (/timeout/i.test(String(error))) {
      yield call(markUnreachable, accountId, EnumAccountStatuses.REQUEST_TIMED_OUT);
    }
    logUnlessReported(error);
    throw new CustomError({ message: `Error on Fetch Transactions : ${error}`, log: false });
  }
}
