/*
 * Links a document to a transaction on the server, then passes transactionAttachment and vat from
 * the reply to applyToNotes, within one turn for the transaction's notes. The caller gets the
 * whole reply.
 */
import { call } from 'redux-saga/effects';
import { applyToNotes, locateNotes } from '@/business/bank/transactions/sagas/notes';
import { inTurn } from '@/business/bank/transactions/sagas/notesInTurn';
import type { linkDocumentToTransaction } from '@/business/bank/transactions/transactionsActions';
import { transactionsApi } from '@/business/bank/transactions/transactionsApi';
import type { NotesLocation } from '@/business/bank/transactions/transactionsTypes';

/**
 * Follows the API method's return type, so a field that goes missing there fails the type check
 * here.
 */
type Reply = Awaited<ReturnType<typeof transactionsApi.postDocumentToLinkToTransaction>>;

export function* sagaLinkDocumentToTransaction({
  payload: { document, transaction },
}: ReturnType<typeof linkDocumentToTransaction>) {
  const location: NotesLocation = yield call(locateNotes, transaction);
  return yield* inTurn(location, function* link(send) {
    // A rejected request throws here, and applyToNotes isn't reached.
    const reply: Reply = yield call(send, () =>
      transactionsApi.postDocumentToLinkToTransaction({ ...location, documentId: document.id }),
    );
    const { transactionAttachment, vat } = reply;
    yield call(applyToNotes, location, { transactionAttachment, vat });
    return reply;
  });
}
