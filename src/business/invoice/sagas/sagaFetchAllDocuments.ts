import { call, put, select } from 'redux-saga/effects';
import { selectCustomerIdInView } from '@/business/invoice/documentSelectors';
import { addDocuments } from '@/business/invoice/documentSlice';
import type { Document, DocumentEditor } from '@/business/invoice/documentTypes';
import { sagaFetchCountByStatus } from '@/business/invoice/sagas/sagaFetchCountByStatus';
import { sagaFetchFirstPage } from '@/business/invoice/sagas/sagaFetchDocuments';
import { attempt } from '@/core/sagas/attempt';

/** Reloads what a change of this document touches. Never fails: the change has succeeded before. */
export function* sagaFetchAllDocuments({ type, customer }: DocumentEditor) {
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
  yield call(sagaFetchAllDocuments, document);
}
