import { call, put, select } from 'redux-saga/effects';
import { getNotes } from '@/business/bank/transactions/sagas/notes';
import type { UpdateAction } from '@/business/bank/transactions/transactionsActions';
import { transactionsApi } from '@/business/bank/transactions/transactionsApi';
import { EnumTransactionIndicator } from '@/business/bank/transactions/transactionsConstants';
import { selectFailedNotes } from '@/business/bank/transactions/transactionsSelectors';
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
  // The first notes couldn't be saved either: there is no former answer.
  if (isTurnover === undefined) return;
  const { accountId, transactionId } = location;
  yield put(updateTransactionComplementaryInfos({ accountId, transactionId, isTurnover, turnoverType }));
  yield call(listAnswer, transaction, { isTurnover, turnoverType });
}

function* saveNotes({ payload: { transaction, complementaryInfo } }: UpdateAction, location: NotesLocation) {
  const { transactionDate: date, type, amount } = transaction;
  const { corporateId, accountId, transactionId } = location;
  const failed: ComplementaryInformations | undefined = yield select(selectFailedNotes, location);
  const shown = transaction.complementaryInformations;
  try {
    const held: ComplementaryInformations = yield call(getNotes, location);
    const notes = {
      // As the first notes say, which are made by themselves and may have failed. What the server has counts more.
      isTurnover: shown?.isTurnover,
      isProfessional: shown?.isProfessional,
      ...held,
      ...failed,
      date,
      type,
      amount: { ttc: Number(amount) },
      ...complementaryInfo,
    };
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
    const isFirst = shown && Object.keys(shown).length === 0;
    const isAnswer = 'isTurnover' in complementaryInfo || 'turnoverType' in complementaryInfo;
    if (isFirst) {
      // With nothing in them, the notes would be made anew, and fail again and again.
      yield put(updateTransactionComplementaryInfos({ accountId, transactionId, ...complementaryInfo }));
    } else if (isAnswer) {
      yield call(attempt, call(readAnswer, transaction, location));
    }
    const stillFailed = isFirst || isAnswer ? failed : { ...failed, ...complementaryInfo };
    yield put(endNotesChange({ accountId, transactionId, failed: stillFailed }));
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
