import { call, put } from 'redux-saga/effects';
import { getNotes } from '@/business/bank/transactions/sagas/notes';
import type { UpdateAction } from '@/business/bank/transactions/transactionsActions';
import { transactionsApi } from '@/business/bank/transactions/transactionsApi';
import { EnumTransactionIndicator } from '@/business/bank/transactions/transactionsConstants';
import {
  endNotesChange,
  updateTransaction,
  updateTransactionComplementaryInfos,
} from '@/business/bank/transactions/transactionsSlice';
import type {
  BankTransaction,
  ComplementaryInformations,
  NotesLocation,
} from '@/business/bank/transactions/transactionsTypes';
import { updateUnCategorizedTransaction } from '@/business/tdae/tdaeSlice';
import { attempt } from '@/core/sagas/attempt';
import { withAlert } from '@/core/sagas/withAlert';

/** What is said of a credit's turnover is declared: the declaration's list shows it as the server has it. */
function* listAnswer(transaction: BankTransaction, { isTurnover, turnoverType }: ComplementaryInformations) {
  const categorized = { ...transaction, isTurnover, turnoverType };
  yield put(updateUnCategorizedTransaction({ accountId: transaction.accountId, transaction: categorized }));
}

/** For an answer that couldn't be saved: perhaps only the reply was lost. */
function* readAnswer(transaction: BankTransaction, location: NotesLocation) {
  const { isTurnover, turnoverType }: ComplementaryInformations = yield call(getNotes, location);
  const { accountId, transactionId } = location;
  yield put(updateTransactionComplementaryInfos({ accountId, transactionId, isTurnover, turnoverType }));
  yield call(listAnswer, transaction, { isTurnover, turnoverType });
}

function* saveNotes({ payload: { transaction, complementaryInfo } }: UpdateAction, location: NotesLocation) {
  const { transactionDate: date, type, amount } = transaction;
  const { corporateId, accountId, transactionId } = location;
  try {
    const held: ComplementaryInformations = yield call(getNotes, location);
    const notes = { ...held, date, type, amount: { ttc: Number(amount) }, ...complementaryInfo };
    const stored: ComplementaryInformations = yield call(
      transactionsApi.putTransactionComplementaryInfo,
      corporateId,
      accountId,
      transactionId,
      notes,
    );
    yield put(updateTransaction({ accountId, id: transactionId, complementaryInformations: stored }));
    yield put(endNotesChange({ accountId, transactionId }));
    if (type === EnumTransactionIndicator.Credit) yield call(listAnswer, transaction, stored);
    return stored;
  } catch (error) {
    const isAnswer = 'isTurnover' in complementaryInfo || 'turnoverType' in complementaryInfo;
    if (isAnswer) yield call(attempt, call(readAnswer, transaction, location));
    // With nothing in them, the notes would be made anew, and fail again and again.
    const shown = isAnswer ? { date } : complementaryInfo;
    yield put(updateTransactionComplementaryInfos({ accountId, transactionId, ...shown }));
    yield put(endNotesChange({ accountId, transactionId }));
    throw error;
  }
}

/**
 * The store shows the new value before the server answers, and keeps showing it after a failure, unless it is an answer
 * on turnover.
 */
export const sagaUpdateTransactionComplementaryInfos = withAlert(saveNotes, {
  text: {
    title: 'screens.bankTransaction.accountingEntry.alert.transactionUpdateFail.title',
    message: 'screens.bankTransaction.accountingEntry.alert.transactionUpdateFail.content',
  },
});
