import { call, put, select, take } from 'redux-saga/effects';
import type { getTransactionComplementaryInfo } from '@/business/bank/transactions/transactionsActions';
import { transactionsApi } from '@/business/bank/transactions/transactionsApi';
import { NO_NOTES } from '@/business/bank/transactions/transactionsConstants';
import { selectTransactionStateByAccountId } from '@/business/bank/transactions/transactionsSelectors';
import { endNotesChange, updateTransaction } from '@/business/bank/transactions/transactionsSlice';
import type {
  AccountTransactions,
  ComplementaryInformations,
  NotesLocation,
} from '@/business/bank/transactions/transactionsTypes';
import { getErrorCode } from '@/core/errors/getErrorCode';

/**
 * Where the server has no notes it fails, and the store then knows that there are none. Those that show already, as they
 * couldn't be saved, stay.
 */
export function* sagaGetTransactionComplementaryInfo(
  { payload: { transaction } }: ReturnType<typeof getTransactionComplementaryInfo>,
  location: NotesLocation,
) {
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
    if (getErrorCode(error) === NO_NOTES) yield hold(transaction.complementaryInformations ?? {});
    throw error;
  }
}

/**
 * Gives the whole record as the server has it now. A change goes back with all of it: what another phone has added
 * since would be lost otherwise.
 */
export function* getNotes(location: NotesLocation) {
  try {
    const notes: ComplementaryInformations = yield call(
      transactionsApi.getTransactionComplementaryInfo,
      location,
    );
    return notes;
  } catch (error) {
    if (getErrorCode(error) !== NO_NOTES) throw error;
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
