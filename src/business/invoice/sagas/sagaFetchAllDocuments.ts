import { call, put, select } from 'redux-saga/effects';
import { refreshDocuments } from '@/business/invoice/documentActions';
import { selectCustomerIdInView } from '@/business/invoice/documentSelectors';
import { addDocuments } from '@/business/invoice/documentSlice';
import type { Document, DocumentEditor } from '@/business/invoice/documentTypes';
import { sagaFetchCountByStatus } from '@/business/invoice/sagas/sagaFetchCountByStatus';
import { sagaFetchFirstPage } from '@/business/invoice/sagas/sagaFetchDocuments';
import { attempt } from '@/core/sagas/attempt';

/** Each of these loads is made, whatever becomes of the others. */
export function* sagaFetchAllDocuments({ payload: { type, customer } }: { payload: DocumentEditor }) {
  if (!type) return;
  yield call(attempt, call(sagaFetchFirstPage, { type }, { isUpdate: true }));
  yield call(attempt, call(sagaFetchCountByStatus));
  const customerId: string | null = yield select(selectCustomerIdInView);
  if (customerId && customer?.id === customerId) {
    yield call(attempt, call(sagaFetchFirstPage, { type, customerId }, { isUpdate: true }));
    yield call(attempt, call(sagaFetchCountByStatus, { payload: { customerId } }));
  }
}

/** Takes over a document that was stored. */
export function* sagaKeepDocument(document: Document) {
  // The first page may not reach back to it.
  yield put(addDocuments([document]));
  yield put(refreshDocuments(document));
}
