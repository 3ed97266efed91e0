import { all } from 'redux-saga/effects';
import {
  addAndSelectCustomer,
  addCustomer,
  deleteCustomer,
  editCustomer,
  loadCustomers,
} from '@/business/invoice/customerActions';
import {
  sagaAddAndSelectCustomer,
  sagaAddCustomer,
  sagaDeleteCustomer,
  sagaEditCustomer,
} from '@/business/invoice/sagas/changedCustomers';
import { sagaFetchCustomers } from '@/business/invoice/sagas/sagaFetchCustomers';
import { watch } from '@/core/sagas/watch';

export function* customersSagas() {
  yield all([
    watch(loadCustomers.type, sagaFetchCustomers),
    watch(addCustomer.type, sagaAddCustomer),
    watch(addAndSelectCustomer.type, sagaAddAndSelectCustomer),
    // Screens don't wait for these two. Ended by the next one, a change would stay unseen until the next sign-in.
    watch(editCustomer.type, sagaEditCustomer, { order: 'queue' }),
    watch(deleteCustomer.type, sagaDeleteCustomer, { order: 'every' }),
  ]);
}
