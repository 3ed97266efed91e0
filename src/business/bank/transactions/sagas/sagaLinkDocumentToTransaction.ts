import { call } from 'redux-saga/effects';
import { applyToNotes, locateNotes } from '@/business/bank/transactions/sagas/notes';
import type { linkDocumentToTransaction } from '@/business/bank/transactions/transactionsActions';
import { transactionsApi } from '@/business/bank/transactions/transactionsApi';
import type { NotesLocation } from '@/business/bank/transactions/transactionsTypes';

type Reply = Awaited<ReturnType<typeof transactionsApi.postDocumentToLinkToTransaction>>;

export function* sagaLinkDocumentToTransaction({
  payload: { document, transaction },
}: ReturnType<typeof linkDocumentToTransaction>) {
  const location: NotesLocation = yield call(locateNotes, transaction);
  const reply: Reply = yield call(transactionsApi.postDocumentToLinkToTransaction, {
    ...location,
    documentId: document.id,
  });
  const { transactionAttachment, vat } = reply;
  yield call(applyToNotes, location, { transactionAttachment, vat });
  return reply;
}
