/*
 * Connects the customer actions to the sagas that carry them out, and sets for each how
 * overlapping ones are treated.
 */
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

type Change = ReturnType<typeof editCustomer> | ReturnType<typeof deleteCustomer>;

/**
 * An edit names its customer `id`, a deletion `customerId`. Both must give the same key, or the
 * two would not queue behind each other.
 */
const getId = ({ payload }: Change) => ('id' in payload ? payload.id : payload.customerId);
/**
 * One watcher serves both actions, since they share a queue; the action's type decides here which
 * saga runs.
 */
const sagaEditOrDelete = (action: Change) =>
  deleteCustomer.match(action) ? sagaDeleteCustomer(action) : sagaEditCustomer(action);

export function* customersSagas() {
  yield all([
    watch(loadCustomers.type, sagaFetchCustomers),
    // Ended by the next one, a customer would stay unseen until the next sign-in.
    watch(addCustomer.type, sagaAddCustomer, { order: 'every' }),
    watch(addAndSelectCustomer.type, sagaAddAndSelectCustomer, { order: 'every' }),
    // Deleted during a change, a customer would come back.
    watch([editCustomer.type, deleteCustomer.type], sagaEditOrDelete, { order: 'queue', recordOf: getId }),
  ]);
}
