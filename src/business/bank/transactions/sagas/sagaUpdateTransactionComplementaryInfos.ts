import { call, put, select } from 'redux-saga/effects';
import { getNotes, locateNotes } from '@/business/bank/transactions/sagas/notes';
import type { UpdateAction } from '@/business/bank/transactions/transactionsActions';
import { transactionsApi } from '@/business/bank/transactions/transactionsApi';
import { EnumTransactionIndicator } from '@/business/bank/transactions/transactionsConstants';
import { selectTransactionComplementaryInfos } from '@/business/bank/transactions/transactionsSelectors';
import { updateTransaction } from '@/business/bank/transactions/transactionsSlice';
import type {
  ComplementaryInformations,
  NotesLocation,
} from '@/business/bank/transactions/transactionsTypes';
import { updateUnCategorizedTransaction } from '@/business/tdae/tdaeSlice';
import { rethrow, withAlert } from '@/core/sagas/withAlert';

function* saveNotes({ payload: { transaction, complementaryInfo } }: UpdateAction) {
  const { accountId, id, transactionDate, type, amount } = transaction;
  const location: NotesLocation = yield call(locateNotes, transaction);
  const notes: ComplementaryInformations = yield call(getNotes, location);
  const changed: ComplementaryInformations = {
    ...notes,
    date: transactionDate,
    type,
    amount: { ttc: Number(amount) },
    ...complementaryInfo,
  };
  yield put(updateTransaction({ accountId, id, complementaryInformations: changed }));

  const stored: ComplementaryInformations = yield call(
    transactionsApi.putTransactionComplementaryInfo,
    location.corporateId,
    accountId,
    id,
    changed,
  );
  const held: ComplementaryInformations | undefined = yield select(
    selectTransactionComplementaryInfos(accountId, id),
  );
  // The reply knows nothing of a change made meanwhile, which the next one would then erase on the server.
  if (!held || held === changed) {
    yield put(updateTransaction({ accountId, id, complementaryInformations: stored }));
  }
  if (type === EnumTransactionIndicator.Credit) {
    const { isTurnover, turnoverType } = stored;
    const categorized = { ...transaction, isTurnover, turnoverType };
    yield put(updateUnCategorizedTransaction({ accountId, transaction: categorized }));
  }
  return stored;
}

/** Shows the new value before the server answers, and keeps showing it after a failure. */
export const sagaUpdateTransactionComplementaryInfos = withAlert(saveNotes, {
  text: {
    title: 'screens.bankTransaction.accountingEntry.alert.transactionUpdateFail.title',
    message: 'screens.bankTransaction.accountingEntry.alert.transactionUpdateFail.content',
  },
  gives: rethrow,
});
