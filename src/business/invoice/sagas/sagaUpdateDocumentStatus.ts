import { call, put, select } from 'redux-saga/effects';
import type { updateDocumentStatus } from '@/business/invoice/documentActions';
import { selectDocumentEditor } from '@/business/invoice/documentSelectors';
import { updateOpenDocument } from '@/business/invoice/documentSlice';
import type { Document, DocumentEditor } from '@/business/invoice/documentTypes';
import { InvoiceApi } from '@/business/invoice/InvoiceApi';
import { sagaKeepDocument } from '@/business/invoice/sagas/sagaFetchAllDocuments';
import { alertOf } from '@/core/alerts/alertOf';

/** Shows the new status at once, and the former one again when the change fails. */
export function* sagaUpdateDocumentStatus({
  payload: { id, status },
}: ReturnType<typeof updateDocumentStatus>) {
  const { status: former }: DocumentEditor = yield select(selectDocumentEditor);
  yield put(updateOpenDocument({ id, status }));
  let document: Document;
  try {
    document = yield call(InvoiceApi.patchDocument, id, { status });
  } catch (error) {
    yield put(updateOpenDocument({ id, status: former }));
    yield put(alertOf(error));
    return null;
  }
  yield put(updateOpenDocument(document));
  yield call(sagaKeepDocument, document);
  return document;
}
