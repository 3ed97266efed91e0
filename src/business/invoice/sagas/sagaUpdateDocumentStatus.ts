import { call, put, select } from 'redux-saga/effects';
import type { updateDocumentStatus } from '@/business/invoice/documentActions';
import { selectStoredDocument } from '@/business/invoice/documentSelectors';
import { updateOpenDocument } from '@/business/invoice/documentSlice';
import type { Document } from '@/business/invoice/documentTypes';
import { InvoiceApi } from '@/business/invoice/InvoiceApi';
import { sagaKeepDocument } from '@/business/invoice/sagas/sagaFetchAllDocuments';
import { alertOf } from '@/core/alerts/alertOf';

/**
 * What the back end holds after a failure. An earlier change may have been ended by this one, and a lost reply says
 * nothing: without an answer, the lists know best.
 */
function* findStored(id: string) {
  try {
    return (yield call(InvoiceApi.getDocument, id)) as Document;
  } catch {
    const stored: Document | undefined = yield select(selectStoredDocument, id);
    return stored;
  }
}

/** Shows the new status at once, and the former one again when the change fails. */
export function* sagaUpdateDocumentStatus({
  payload: { id, status },
}: ReturnType<typeof updateDocumentStatus>) {
  yield put(updateOpenDocument({ id, status }));
  let document: Document;
  try {
    document = yield call(InvoiceApi.patchDocument, id, { status });
  } catch (error) {
    const stored: Document | undefined = yield call(findStored, id);
    if (stored) yield put(updateOpenDocument(stored));
    if (stored?.status !== status) {
      yield put(alertOf(error));
      return null;
    }
    document = stored;
  }
  yield put(updateOpenDocument(document));
  yield call(sagaKeepDocument, document);
  return document;
}
