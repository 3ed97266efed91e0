import { type CallEffect, call } from 'redux-saga/effects';
import type { Document } from '@/business/invoice/documentTypes';
import { InvoiceApi } from '@/business/invoice/InvoiceApi';
import { giveOrder } from '@/core/sagas/giveOrder';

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
