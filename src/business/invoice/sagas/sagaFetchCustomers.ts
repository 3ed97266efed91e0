import { call, put, select } from 'redux-saga/effects';
import { CustomerApi } from '@/business/invoice/CustomerApi';
import { selectCustomersChanges } from '@/business/invoice/customerSelectors';
import { setAllCustomers } from '@/business/invoice/customerSlice';
import type { Customer } from '@/business/invoice/customerTypes';
import { withAlert } from '@/core/sagas/withAlert';

export const sagaFetchCustomers = withAlert(function* () {
  let changes: number;
  let customers: Customer[];
  do {
    // A list from before a change would undo it.
    changes = yield select(selectCustomersChanges);
    customers = yield call(CustomerApi.getCustomers);
  } while (changes !== ((yield select(selectCustomersChanges)) as number));
  yield put(setAllCustomers(customers));
  return customers;
});
