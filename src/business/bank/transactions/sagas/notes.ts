import { call, put, select, take } from 'redux-saga/effects';
import { transactionsApi } from '@/business/bank/transactions/transactionsApi';
import {
  selectTransaction,
  selectTransactionStateByAccountId,
} from '@/business/bank/transactions/transactionsSelectors';
import { endNotesChange, updateTransaction } from '@/business/bank/transactions/transactionsSlice';
import type {
  AccountTransactions,
  BankTransaction,
  ComplementaryInformations,
  NotesLocation,
} from '@/business/bank/transactions/transactionsTypes';
import { isError404 } from '@/core/errors/isError404';

/** Where the server has no notes it fails, and the store then knows that there are none. */
function* readNotes(location: NotesLocation) {
  const { accountId, transactionId: id } = location;
  const hold = (complementaryInformations: ComplementaryInformations) =>
    put(updateTransaction({ accountId, id, complementaryInformations, areNotesDoubtful: false }));
  try {
    const notes: ComplementaryInformations = yield call(
      transactionsApi.getTransactionComplementaryInfo,
      location,
    );
    yield hold(notes);
    return notes;
  } catch (error) {
    if (isError404(error)) yield hold({});
    throw error;
  }
}

export const sagaGetTransactionComplementaryInfo = (_action: unknown, location: NotesLocation) =>
  readNotes(location);

/**
 * Gives the whole record, read from the server unless the store has it. It always goes back whole: what is missing in
 * it would be lost on the server.
 */
export function* getNotes(location: NotesLocation) {
  const { accountId, transactionId } = location;
  const held: BankTransaction | undefined = yield select(selectTransaction(accountId, transactionId));
  if (held?.complementaryInformations && !held.areNotesDoubtful) return held.complementaryInformations;
  try {
    const notes: ComplementaryInformations = yield call(readNotes, location);
    return notes;
  } catch (error) {
    if (!isError404(error)) throw error;
    return {};
  }
}

/** For what is worked out from the notes on an account's transactions: it waits until the server has all of them. */
export function* untilNotesAreSaved({ accountId }: { accountId: string }) {
  while (true) {
    const held: AccountTransactions | undefined = yield select(selectTransactionStateByAccountId, {
      accountId,
    });
    if (!held?.unsavedNotes?.length) return;
    yield take(endNotesChange.type);
  }
}
