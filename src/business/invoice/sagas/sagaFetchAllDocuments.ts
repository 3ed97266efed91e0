import { call, put, select } from 'redux-saga/effects';
import { refreshDocuments } from '@/business/invoice/documentActions';
import { selectCustomerIdInView } from '@/business/invoice/documentSelectors';
import { addDocuments } from '@/business/invoice/documentSlice';
import type { Document, DocumentEditor } from '@/business/invoice/documentTypes';
import { sagaFetchCountByStatus } from '@/business/invoice/sagas/sagaFetchCountByStatus';
import { sagaFetchFirstPage } from '@/business/invoice/sagas/sagaFetchDocuments';
import { selectAuthenticatedUser } from '@/business/user/userSelectors';
import type { AuthenticatedUser } from '@/business/user/userTypes';
import { attempt } from '@/core/sagas/attempt';

/** An order may outlast the sign-out. The store is empty then, and stays so for whoever holds the phone. */
export function* isSignedOut() {
  const user: AuthenticatedUser | null = yield select(selectAuthenticatedUser);
  return !user;
}

/** Each of these loads is made, whatever becomes of the others. */
export function* sagaFetchAllDocuments({ payload: { type, customer } }: { payload: DocumentEditor }) {
  if (!type || (yield* isSignedOut())) return;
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
  if (yield* isSignedOut()) return;
  // The first page may not reach back to it.
  yield put(addDocuments([document]));
  yield put(refreshDocuments(document));
}
