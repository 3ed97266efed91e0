import { call, put } from 'redux-saga/effects';
import { setCountByStatus } from '@/business/invoice/documentSlice';
import type { DocumentsCountByStatus } from '@/business/invoice/documentTypes';
import { InvoiceApi } from '@/business/invoice/InvoiceApi';
import { withAlert } from '@/core/sagas/withAlert';

/** Loads how many documents there are in each status, of one customer or of all. */
export const sagaFetchCountByStatus = withAlert(function* (action?: { payload?: { customerId?: string } }) {
  const customerId = action?.payload?.customerId;
  const count: DocumentsCountByStatus = yield call(InvoiceApi.getCountByStatus, customerId);
  yield put(setCountByStatus({ customerId, ...count }));
});
