import { type CallEffect, call, select } from 'redux-saga/effects';
import { EnumDocumentStatus } from '@/business/invoice/documentConstants';
import { selectDocuments } from '@/business/invoice/documentSelectors';
import type { DocumentsState } from '@/business/invoice/documentSlice';
import type { Document, DocumentEditor, DocumentsPage } from '@/business/invoice/documentTypes';
import { InvoiceApi } from '@/business/invoice/InvoiceApi';
import { writeContent } from '@/business/invoice/mapToApi';
import { findNew, giveOrder } from '@/core/sagas/giveOrder';

/** Gives an order that changes a document. When its answer gets lost, the document tells whether it `isDone`. */
export const orderDocument = (
  documentId: string,
  change: string,
  order: CallEffect<Document>,
  isDone: (stored: Document) => boolean,
) =>
  giveOrder(`documents/${documentId}/${change}`, order, function* () {
    const stored: Document = yield call(InvoiceApi.getDocument, documentId);
    return isDone(stored) ? stored : undefined;
  });

/** Gives an order that creates this draft. When its answer gets lost, a draft of the same content is it, if it is new. */
export function* orderDraft(draft: DocumentEditor, order: CallEffect<Document>) {
  const { list }: DocumentsState = yield select(selectDocuments);
  const content = writeContent(draft);
  return yield* giveOrder(`documents/new/${content}`, order, function* () {
    const { data }: DocumentsPage = yield call(InvoiceApi.getDocuments, {
      type: draft.type!,
      status: EnumDocumentStatus.DRAFT,
    });
    return findNew(data, list, (stored) => writeContent(stored) === content);
  });
}
