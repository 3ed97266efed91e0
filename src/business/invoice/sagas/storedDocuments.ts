import { call, put, select } from 'redux-saga/effects';
import type {
  convertToInvoice,
  getLastDocumentNumber,
  shareDocumentPdf,
  viewDocumentPdf,
} from '@/business/invoice/documentActions';
import { selectDocumentEditor } from '@/business/invoice/documentSelectors';
import { setDocumentEditor, updateOpenDocument } from '@/business/invoice/documentSlice';
import type { Document, DocumentEditor } from '@/business/invoice/documentTypes';
import { InvoiceApi } from '@/business/invoice/InvoiceApi';
import { sagaKeepDocument } from '@/business/invoice/sagas/sagaFetchAllDocuments';
import { withAlert } from '@/core/sagas/withAlert';

export const sagaFetchLastDocumentNumber = withAlert(function* ({
  payload,
}: ReturnType<typeof getLastDocumentNumber>) {
  const lastNumber: string | undefined = yield call(InvoiceApi.getValidation, payload.documentId);
  return lastNumber;
});

export const sagaViewDocumentPdf = withAlert(function* ({ payload }: ReturnType<typeof viewDocumentPdf>) {
  const document: Document = yield call(InvoiceApi.getDocument, payload.documentId);
  yield put(updateOpenDocument(document));
});

export const sagaShareDocumentPdf = withAlert(function* ({ payload }: ReturnType<typeof shareDocumentPdf>) {
  const document: Document = yield call(InvoiceApi.getDocument, payload.documentId);
  yield call(InvoiceApi.shareDocument, document);
});

export const sagaConvertToInvoice = withAlert(function* ({ payload }: ReturnType<typeof convertToInvoice>) {
  const invoice: Document = yield call(InvoiceApi.postConvertToInvoice, payload.documentId);
  const editor: DocumentEditor = yield select(selectDocumentEditor);
  if (editor.id === payload.documentId) yield put(setDocumentEditor(invoice));
  yield call(sagaKeepDocument, invoice);
  return invoice;
});
