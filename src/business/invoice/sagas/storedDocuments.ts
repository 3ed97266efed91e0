/*
 * Works on documents that the API already holds: reads the last number, opens or shares a PDF, and
 * turns a quote into an invoice. The documents are fetched by their id rather than taken from the
 * store. What comes back goes to the open document, to the sharing call or to the caller.
 */
import { call, put, select } from 'redux-saga/effects';
import { selectCustomerById } from '@/business/invoice/customerSelectors';
import type { Customer } from '@/business/invoice/customerTypes';
import type {
  convertToInvoice,
  getLastDocumentNumber,
  shareDocumentPdf,
  viewDocumentPdf,
} from '@/business/invoice/documentActions';
import { EnumDocumentType } from '@/business/invoice/documentConstants';
import { selectDocuments } from '@/business/invoice/documentSelectors';
import { type DocumentsState, setDocumentEditor, updateOpenDocument } from '@/business/invoice/documentSlice';
import type { Document } from '@/business/invoice/documentTypes';
import { InvoiceApi } from '@/business/invoice/InvoiceApi';
import { orderDraft } from '@/business/invoice/sagas/orderDocument';
import { sagaKeepDocument } from '@/business/invoice/sagas/sagaFetchAllDocuments';
import { readAfterOrders } from '@/core/sagas/giveOrder';
import { withAlert } from '@/core/sagas/withAlert';

/**
 * Not wrapped in withAlert: a failure reaches the caller, who has to deal with it.
 */
export function* sagaFetchLastDocumentNumber({ payload }: ReturnType<typeof getLastDocumentNumber>) {
  const lastNumber: string = yield call(InvoiceApi.getValidation, payload.documentId);
  return lastNumber;
}

export const sagaViewDocumentPdf = withAlert(function* ({ payload }: ReturnType<typeof viewDocumentPdf>) {
  const document = yield* readAfterOrders('documents', call(InvoiceApi.getDocument, payload.documentId));
  yield put(updateOpenDocument(document));
});

export const sagaShareDocumentPdf = withAlert(function* ({ payload }: ReturnType<typeof shareDocumentPdf>) {
  const document: Document = yield call(InvoiceApi.getDocument, payload.documentId);
  // The document keeps the address that its customer had when it was issued.
  const customer: Customer | undefined = yield select(selectCustomerById, { id: document.customer?.id });
  // The customer as the store has it now replaces the one within the document. If the store
  // doesn't have it, the document's own customer is used.
  yield call(InvoiceApi.shareDocument, { ...document, customer: customer ?? document.customer });
});

export const sagaConvertToInvoice = withAlert(function* ({ payload }: ReturnType<typeof convertToInvoice>) {
  // Kept for the comparison below: the editor may hold something else once the invoice is there.
  const asked: DocumentsState = yield select(selectDocuments);
  // The API makes the invoice from the id alone. The draft that goes with the order is the quote
  // in the editor, with its type changed to invoice.
  const invoice = yield* orderDraft(
    { ...asked.documentEditor, type: EnumDocumentType.INVOICE },
    call(InvoiceApi.postConvertToInvoice, payload.documentId),
  );
  const now: DocumentsState = yield select(selectDocuments);
  // Left and opened again, the quote is looked at: nobody waits for its invoice any more.
  if (now.documentOpened === asked.documentOpened) yield put(setDocumentEditor(invoice));
  // Done whether or not the quote is still open, as the invoice exists in either case.
  yield call(sagaKeepDocument, invoice);
  return invoice;
});
