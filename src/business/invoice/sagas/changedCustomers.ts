import { call, put, select } from 'redux-saga/effects';
import { CustomerApi } from '@/business/invoice/CustomerApi';
import type { addCustomer, deleteCustomer, editCustomer } from '@/business/invoice/customerActions';
import { removeCustomer, setCustomers } from '@/business/invoice/customerSlice';
import { selectDocuments } from '@/business/invoice/documentSelectors';
import { type DocumentsState, setDocumentEditorClient } from '@/business/invoice/documentSlice';
import { giveOrder } from '@/core/sagas/giveOrder';
import { withAlert } from '@/core/sagas/withAlert';

export const sagaAddCustomer = withAlert(function* ({ payload }: ReturnType<typeof addCustomer>) {
  const customer = yield* giveOrder('customers', call(CustomerApi.postCustomer, payload));
  yield put(setCustomers([customer]));
  return customer;
});

export function* sagaAddAndSelectCustomer(action: ReturnType<typeof addCustomer>) {
  const customer = yield* sagaAddCustomer(action);
  const { customerToCome }: DocumentsState = yield select(selectDocuments);
  if (customerToCome === action.payload) yield put(setDocumentEditorClient(customer));
  return customer;
}

export const sagaEditCustomer = withAlert(function* ({ payload }: ReturnType<typeof editCustomer>) {
  const customer = yield* giveOrder('customers', call(CustomerApi.patchCustomer, payload));
  yield put(setCustomers([customer]));
  return customer;
});

export const sagaDeleteCustomer = withAlert(function* ({ payload }: ReturnType<typeof deleteCustomer>) {
  yield* giveOrder('customers', call(CustomerApi.deleteCustomer, payload));
  yield put(removeCustomer(payload));
});
