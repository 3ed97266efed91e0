/*
 * Validates an attachment on the server with the values in the action, then passes what the reply
 * says to applyToNotes and sets a flag in the accounts slice. Request and update share one turn
 * for the transaction's notes.
 */
import { call, put } from 'redux-saga/effects';
import { setJustUploadedComplementaryInfo } from '@/business/bank/accounts/accountsSlice';
import { applyToNotes, locateNotes } from '@/business/bank/transactions/sagas/notes';
import { inTurn } from '@/business/bank/transactions/sagas/notesInTurn';
import type { validateTransactionAttachment } from '@/business/bank/transactions/transactionsActions';
import { transactionsApi } from '@/business/bank/transactions/transactionsApi';
import type { NotesLocation } from '@/business/bank/transactions/transactionsTypes';

type Reply = Awaited<ReturnType<typeof transactionsApi.patchValidateTransactionAttachment>>;

export function* sagaValidateTransactionAttachment({
  payload: { transaction, transactionAttachmentId, payload },
}: ReturnType<typeof validateTransactionAttachment>) {
  // Needed before the turn, since inTurn makes its key from it.
  const location: NotesLocation = yield call(locateNotes, transaction);
  return yield* inTurn(location, function* validate(send) {
    const reply: Reply = yield call(send, () =>
      transactionsApi.patchValidateTransactionAttachment({ ...location, transactionAttachmentId, payload }),
    );
    // Only these fields go to the notes; the caller gets the whole reply.
    const { debitCategory, transactionAttachment, vat } = reply;
    yield call(applyToNotes, location, { debitCategory, transactionAttachment, vat });
    // Comes last, so that a failed request or update leaves the flag as it was.
    yield put(setJustUploadedComplementaryInfo(true));
    return reply;
  });
}
