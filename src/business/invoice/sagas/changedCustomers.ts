import { call, put, select } from 'redux-saga/effects';
import { CustomerApi } from '@/business/invoice/CustomerApi';
import type { addCustomer, deleteCustomer, editCustomer } from '@/business/invoice/customerActions';
import { removeCustomer, setCustomers } from '@/business/invoice/customerSlice';
import type { Customer } from '@/business/invoice/customerTypes';
import { isSameDocument, selectDocuments } from '@/business/invoice/documentSelectors';
import { type DocumentsState, setDocumentEditorClient } from '@/business/invoice/documentSlice';
import { withAlert } from '@/core/sagas/withAlert';

export const sagaAddCustomer = withAlert(function* ({ payload }: ReturnType<typeof addCustomer>) {
  const customer: Customer = yield call(CustomerApi.postCustomer, payload);
  yield put(setCustomers([customer]));
  return customer;
});

export function* sagaAddAndSelectCustomer(action: ReturnType<typeof addCustomer>) {
  const asked: DocumentsState = yield select(selectDocuments);
  const customer = yield* sagaAddCustomer(action);
  const now: DocumentsState = yield select(selectDocuments);
  if (customer && isSameDocument(asked, now)) yield put(setDocumentEditorClient(customer));
  return customer;
}

export const sagaEditCustomer = withAlert(function* ({ payload }: ReturnType<typeof editCustomer>) {
  const customer: Customer = yield call(CustomerApi.patchCustomer, payload);
  yield put(setCustomers([customer]));
  return customer;
});

export const sagaDeleteCustomer = withAlert(function* ({ payload }: ReturnType<typeof deleteCustomer>) {
  yield call(CustomerApi.deleteCustomer, payload);
  yield put(removeCustomer(payload));
});
