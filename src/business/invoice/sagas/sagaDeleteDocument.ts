import { call, put } from 'redux-saga/effects';
import type { deleteDocument } from '@/business/invoice/documentActions';
import { addDocuments, deleteDocumentById } from '@/business/invoice/documentSlice';
import type { Document } from '@/business/invoice/documentTypes';
import { InvoiceApi } from '@/business/invoice/InvoiceApi';
import { sagaFetchAllDocuments } from '@/business/invoice/sagas/sagaFetchAllDocuments';
import { waitForSaves } from '@/business/invoice/sagas/sagaPersistDocument';
import { alertOf } from '@/core/alerts/alertOf';

/** The first page may not reach back to the document that came to stay. */
function* bringBack(documentId: string) {
  try {
    const document: Document = yield call(InvoiceApi.getDocument, documentId);
    yield put(addDocuments([document]));
  } catch {
    // It is gone after all, or nobody can tell.
  }
}

export function* sagaDeleteDocument({ payload }: ReturnType<typeof deleteDocument>) {
  if (!payload.id) return null;
  yield put(deleteDocumentById({ documentId: payload.id }));
  yield call(waitForSaves);
  let document: Document;
  try {
    document = yield call(InvoiceApi.deleteDocument, payload.id);
  } catch (error) {
    yield call(bringBack, payload.id);
    yield call(sagaFetchAllDocuments, payload);
    yield put(alertOf(error, 'errors.front.unknown_error'));
    return null;
  }
  // A save that ended meanwhile has brought it back.
  yield put(deleteDocumentById({ documentId: payload.id }));
  yield call(sagaFetchAllDocuments, document);
  return document;
}
