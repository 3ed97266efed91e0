/*
 * Reads a transaction's notes from the server in their turn and passes them to holdNotes, whose
 * result it returns. If the held notes were replaced during the wait, it returns those and sends
 * no request.
 */
import { call, select } from 'redux-saga/effects';
import { holdNotes, locateNotes, selectHeldNotes } from '@/business/bank/transactions/sagas/notes';
import { inTurn } from '@/business/bank/transactions/sagas/notesInTurn';
import type { getTransactionComplementaryInfo } from '@/business/bank/transactions/transactionsActions';
import { transactionsApi } from '@/business/bank/transactions/transactionsApi';
import type {
  ComplementaryInformations,
  NotesLocation,
} from '@/business/bank/transactions/transactionsTypes';
import { isError404 } from '@/core/errors/isError404';

type Notes = ComplementaryInformations | undefined;

export function* sagaGetTransactionComplementaryInfo({
  payload: { transaction },
}: ReturnType<typeof getTransactionComplementaryInfo>) {
  const location: NotesLocation = yield call(locateNotes, transaction);
  // Taken before the wait, to be compared by reference with what is held once the turn comes.
  const before: Notes = yield select(selectHeldNotes(location));

  // It takes no send, so a cancelled read gives up its turn without waiting for the answer.
  return yield* inTurn(location, function* read() {
    const held: Notes = yield select(selectHeldNotes(location));
    // Somebody changed the notes while this one waited, and the store has the server's reply.
    if (held && held !== before) return held;
    try {
      const stored: ComplementaryInformations = yield call(
        transactionsApi.getTransactionComplementaryInfo,
        location,
      );
      const notes: ComplementaryInformations = yield call(holdNotes, location, stored);
      return notes;
    } catch (error) {
      // That nothing is noted need not be read again.
      if (isError404(error)) yield call(holdNotes, location, {});
      // Thrown after a 404 too: the caller sees a failure although empty notes were passed on.
      throw error;
    }
  });
}
