/*
 * Deletes a transaction's attachment on the server and then passes the change to applyToNotes,
 * both within one turn for that transaction's notes. Where the action's transaction has no
 * attachment, it throws before anything is requested.
 */
import { call } from 'redux-saga/effects';
import { applyToNotes, locateNotes } from '@/business/bank/transactions/sagas/notes';
import { inTurn } from '@/business/bank/transactions/sagas/notesInTurn';
import type { deleteTransactionAttachment } from '@/business/bank/transactions/transactionsActions';
import { transactionsApi } from '@/business/bank/transactions/transactionsApi';
import type { NotesLocation } from '@/business/bank/transactions/transactionsTypes';

export function* sagaDeleteTransactionAttachment({
  payload: { transaction },
}: ReturnType<typeof deleteTransactionAttachment>) {
  const attachment = transaction.complementaryInformations?.transactionAttachment;
  if (!attachment) {
    throw new Error(
      'sagaDeleteDebitTransactionAttachment: Trying to delete a transaction attachment but not attachment found',
    );
  }
  const location: NotesLocation = yield call(locateNotes, transaction);
  return yield* inTurn(location, function* remove(send) {
    // Through send, the turn lasts until the server has answered, even if this saga is cancelled
    // meanwhile.
    const reply: unknown = yield call(send, () =>
      transactionsApi.deleteTransactionAttachment({ ...location, attachmentId: attachment.id }),
    );
    // Reached only after the request has succeeded, as a failure throws above.
    yield call(applyToNotes, location, { transactionAttachment: undefined });
    return reply;
  });
}
