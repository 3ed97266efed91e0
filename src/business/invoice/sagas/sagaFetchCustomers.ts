/*
 * Fetches the customers with readAfterOrders under the key 'customers', hands them to the store
 * and returns the same list to whoever ran the saga.
 */
import { call, put } from 'redux-saga/effects';
import { CustomerApi } from '@/business/invoice/CustomerApi';
import { setAllCustomers } from '@/business/invoice/customerSlice';
import { readAfterOrders } from '@/core/sagas/giveOrder';
import { withAlert } from '@/core/sagas/withAlert';

export const sagaFetchCustomers = withAlert(function* () {
  const customers = yield* readAfterOrders('customers', call(CustomerApi.getCustomers));
  yield put(setAllCustomers(customers));
  return customers;
});
