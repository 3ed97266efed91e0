/*
 * Adds, edits and deletes customers on the server first, then brings the store in line. Orders go
 * through giveOrder under a key; adding and deleting also hand it a check that asks the server for
 * its customers, to tell whether the order was carried out. Adding from a document runs the plain
 * add, then may select the customer there.
 */
import { call, put, select } from 'redux-saga/effects';
import { CustomerApi } from '@/business/invoice/CustomerApi';
import type { addCustomer, deleteCustomer, editCustomer } from '@/business/invoice/customerActions';
import { selectCustomerById, selectCustomers } from '@/business/invoice/customerSelectors';
import { removeCustomer, setCustomers } from '@/business/invoice/customerSlice';
import type { Customer, NewCustomer } from '@/business/invoice/customerTypes';
import { selectDocuments } from '@/business/invoice/documentSelectors';
import { type DocumentsState, setDocumentEditorClient } from '@/business/invoice/documentSlice';
import { findGone, findNew, giveOrder } from '@/core/sagas/giveOrder';
import { withAlert } from '@/core/sagas/withAlert';

/** What tells one customer from another, as the server may leave out what is empty. */
const write = ({ name, address, email, phone, sirenOrSiret, VATNumber }: NewCustomer) => {
  const { street, addressAdditional, zipCode, city, country } = address ?? {};
  const place = [street, addressAdditional, zipCode, city, country];
  // The order is fixed and a missing field keeps its empty line, so null, undefined and '' read
  // the same and a city can't pass for a street.
  return [name, ...place, email, phone, sirenOrSiret, VATNumber].map((text) => text || '').join('\n');
};

export const sagaAddCustomer = withAlert(function* ({ payload }: ReturnType<typeof addCustomer>) {
  // Read before the order: a later list could already hold the new customer, and findNew would
  // take it for a known one.
  const known: Customer[] = yield select(selectCustomers);
  const content = write(payload);
  const customer = yield* giveOrder(
    `customers/new/${content}`,
    call(CustomerApi.postCustomer, payload),
    async () => {
      const customers = await CustomerApi.getCustomers();
      return findNew(customers, known, (stored) => write(stored) === content);
    },
  );
  yield put(setCustomers([customer]));
  return customer;
});

export function* sagaAddAndSelectCustomer(action: ReturnType<typeof addCustomer>) {
  const customer = yield* sagaAddCustomer(action);
  const { customerToCome }: DocumentsState = yield select(selectDocuments);
  // Compared by reference, so equal content is not enough: a customer the editor no longer waits
  // for stays out of the document.
  if (customerToCome === action.payload) yield put(setDocumentEditorClient(customer));
  return customer;
}

export const sagaEditCustomer = withAlert(function* ({ payload }: ReturnType<typeof editCustomer>) {
  const stored = yield* giveOrder<Customer | null>('customers', call(CustomerApi.patchCustomer, payload));
  const held: Customer | undefined = yield select(selectCustomerById, payload);
  // When the answer is null the customer is put together here, and the payload's fields win over
  // those held.
  const customer = stored ?? ({ ...held, ...payload } as Customer);
  yield put(setCustomers([customer]));
  return customer;
});

export const sagaDeleteCustomer = withAlert(function* ({ payload }: ReturnType<typeof deleteCustomer>) {
  const { customerId } = payload;
  yield* giveOrder(
    `customers/${customerId}/deletion`,
    call(CustomerApi.deleteCustomer, payload),
    findGone(CustomerApi.getCustomers, customerId),
  );
  // Reached only if giveOrder did not throw, so a failed deletion leaves the customer in the
  // store.
  yield put(removeCustomer(payload));
});
