import { call, put, select } from 'redux-saga/effects';
import { transactionsApi } from '@/business/bank/transactions/transactionsApi';
import { selectTransactionComplementaryInfos } from '@/business/bank/transactions/transactionsSelectors';
import { updateTransaction } from '@/business/bank/transactions/transactionsSlice';
import type {
  BankTransaction,
  ComplementaryInformations,
  NotesLocation,
} from '@/business/bank/transactions/transactionsTypes';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { requireCorporate } from '@/business/corporate/sagas/requireCorporate';
import { isCustomError } from '@/core/errors/logging';

export function* locateNotes({ accountId, id }: BankTransaction) {
  const { id: corporateId }: Corporate = yield select(requireCorporate, 'locateNotes');
  return { corporateId, accountId, transactionId: id };
}

/**
 * Gives the whole record, read from the server if the store has none. It always goes back whole: what is missing in it
 * would be lost on the server.
 */
export function* getNotes(location: NotesLocation) {
  const selectHeld = selectTransactionComplementaryInfos(location.accountId, location.transactionId);
  const held: ComplementaryInformations | undefined = yield select(selectHeld);
  if (held) return held;
  let read: ComplementaryInformations = {};
  try {
    read = yield call(transactionsApi.getTransactionComplementaryInfo, location);
  } catch (error) {
    // 404: nothing was noted yet.
    if (!isCustomError(error) || !error.is404()) throw error;
  }
  // A change made meanwhile is newer.
  const heldByNow: ComplementaryInformations | undefined = yield select(selectHeld);
  return heldByNow ?? read;
}

/** Takes over what the server has just changed; a field given as undefined is cleared. */
export function* applyToNotes(location: NotesLocation, change: ComplementaryInformations) {
  try {
    const notes: ComplementaryInformations = yield call(getNotes, location);
    const { accountId, transactionId: id } = location;
    yield put(updateTransaction({ accountId, id, complementaryInformations: { ...notes, ...change } }));
  } catch {
    // The change itself is made. The store goes without a record, until somebody reads it.
  }
}
