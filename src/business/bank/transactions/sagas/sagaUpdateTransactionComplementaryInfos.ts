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
  ComplementaryInformations,
  NotesLocation,
} from '@/business/bank/transactions/transactionsTypes';
import { updateUnCategorizedTransaction } from '@/business/tdae/tdaeSlice';
import { withAlert } from '@/core/sagas/withAlert';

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
    if (type === EnumTransactionIndicator.Credit) {
      const { isTurnover, turnoverType } = stored;
      const categorized = { ...transaction, isTurnover, turnoverType };
      yield put(updateUnCategorizedTransaction({ accountId, transaction: categorized }));
    }
    return stored;
  } catch (error) {
    yield put(updateTransactionComplementaryInfos({ accountId, transactionId, ...complementaryInfo }));
    yield put(endNotesChange({ accountId, transactionId }));
    throw error;
  }
}

/** The store shows the new value before the server answers, and keeps showing it after a failure. */
export const sagaUpdateTransactionComplementaryInfos = withAlert(saveNotes, {
  text: {
    title: 'screens.bankTransaction.accountingEntry.alert.transactionUpdateFail.title',
    message: 'screens.bankTransaction.accountingEntry.alert.transactionUpdateFail.content',
  },
});
