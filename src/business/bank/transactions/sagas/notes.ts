import { call, put, select } from 'redux-saga/effects';
import { transactionsApi } from '@/business/bank/transactions/transactionsApi';
import {
  selectTransactionComplementaryInfos,
  selectWithUnsentNotes,
} from '@/business/bank/transactions/transactionsSelectors';
import { updateTransaction } from '@/business/bank/transactions/transactionsSlice';
import type {
  BankTransaction,
  ComplementaryInformations,
  NotesLocation,
} from '@/business/bank/transactions/transactionsTypes';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { requireCorporate } from '@/business/corporate/sagas/requireCorporate';
import { isError404 } from '@/core/errors/isError404';

export function* locateNotes({ accountId, id }: BankTransaction) {
  const { id: corporateId }: Corporate = yield select(requireCorporate, 'locateNotes');
  return { corporateId, accountId, transactionId: id };
}

export const selectHeldNotes = ({ accountId, transactionId }: NotesLocation) =>
  selectTransactionComplementaryInfos(accountId, transactionId);

/** Puts a record of the server's into the store, and gives it as it stands there. */
export function* holdNotes(location: NotesLocation, notes: ComplementaryInformations) {
  const { accountId, transactionId: id } = location;
  const complementaryInformations: ComplementaryInformations = yield select(
    selectWithUnsentNotes,
    location,
    notes,
  );
  yield put(updateTransaction({ accountId, id, complementaryInformations }));
  return complementaryInformations;
}

/**
 * Gives the whole record, read from the server if the store has none. It always goes back whole: what is missing in it
 * would be lost on the server.
 */
export function* getNotes(location: NotesLocation) {
  const held: ComplementaryInformations | undefined = yield select(selectHeldNotes(location));
  if (held) return held;
  let read: ComplementaryInformations = {};
  try {
    read = yield call(transactionsApi.getTransactionComplementaryInfo, location);
  } catch (error) {
    // Nothing was noted yet.
    if (!isError404(error)) throw error;
  }
  const notes: ComplementaryInformations = yield call(holdNotes, location, read);
  return notes;
}

/** Takes over what the server has just changed; a field given as undefined is cleared. */
export function* applyToNotes(location: NotesLocation, change: ComplementaryInformations) {
  try {
    const notes: ComplementaryInformations = yield call(getNotes, location);
    yield call(holdNotes, location, { ...notes, ...change });
  } catch {
    // The change itself is made. The store goes without a record, until somebody reads it.
  }
}
