import { call, put } from 'redux-saga/effects';
import { CustomerApi } from '@/business/invoice/CustomerApi';
import { setCustomers } from '@/business/invoice/customerSlice';
import type { Customer } from '@/business/invoice/customerTypes';
import { withAlert } from '@/business/invoice/sagas/withAlert';

export const sagaFetchCustomers = withAlert(function* () {
  const customers: Customer[] = yield call(CustomerApi.getCustomers);
  yield put(setCustomers(customers));
});
