import { call, put } from 'redux-saga/effects';
import { setCountByStatus } from '@/business/invoice/documentSlice';
import { InvoiceApi } from '@/business/invoice/InvoiceApi';
import { readAfterOrders } from '@/core/sagas/giveOrder';
import { withAlert } from '@/core/sagas/withAlert';

/** Loads how many documents there are in each status, of one customer or of all. */
export const sagaFetchCountByStatus = withAlert(function* (action?: { payload?: { customerId?: string } }) {
  const customerId = action?.payload?.customerId;
  const count = yield* readAfterOrders('documents', call(InvoiceApi.getCountByStatus, customerId));
  yield put(setCountByStatus({ customerId, ...count }));
});
