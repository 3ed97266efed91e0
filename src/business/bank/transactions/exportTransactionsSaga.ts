/*
 * Carries out the two actions that ask for an export: each worker looks up in the store whose data
 * is meant, then calls the server. The advanced one works for the company and returns the server's
 * reply, while the simple one works for a single account and returns nothing.
 */
import { all, call, select } from 'redux-saga/effects';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { requireInternalAccount } from '@/business/bank/accounts/requireInternalAccount';
import {
  exportTransactionsAdvanced,
  exportTransactionsSimple,
} from '@/business/bank/transactions/transactionsActions';
import { transactionsApi } from '@/business/bank/transactions/transactionsApi';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { requireCorporate } from '@/business/corporate/sagas/requireCorporate';
import { watch } from '@/core/sagas/watch';

function* sagaExportTransactionsAdvanced({ payload }: ReturnType<typeof exportTransactionsAdvanced>) {
  const { id: corporateId }: Corporate = yield select(requireCorporate, 'sagaExportTransactionsAdvanced');
  // `call` runs the method without its object, so the method must not rely on `this`.
  const reply: unknown = yield call(transactionsApi.postExportTransactionsAdvanced, { corporateId, payload });
  return reply;
}

/** Statements are the own account's, whichever account opened the screen. */
function* sagaExportTransactionsSimple({
  payload: { dateFrom },
}: ReturnType<typeof exportTransactionsSimple>) {
  const { id: accountId }: BankAccount = yield select(requireInternalAccount);
  yield call(transactionsApi.getExportTransactionsSimple, { accountId, dateFrom });
}

/**
 * Both watchers run side by side; an error that escapes one of them cancels the other and ends
 * this saga.
 */
export function* exportTransactionsSaga() {
  yield all([
    watch(exportTransactionsAdvanced.type, sagaExportTransactionsAdvanced),
    watch(exportTransactionsSimple.type, sagaExportTransactionsSimple),
  ]);
}
