/*
 * Fetches the documents' history for the current corporate and stores it. Nothing is caught here:
 * if the request fails, the error goes to the caller and the stored history stays untouched.
 */
import { call, put, select } from 'redux-saga/effects';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { requireCorporate } from '@/business/corporate/sagas/requireCorporate';
import { setDocumentsHistory } from '@/business/invoice/documentSlice';
import type { DocumentHistoryItem } from '@/business/invoice/documentTypes';
import { InvoiceApi } from '@/business/invoice/InvoiceApi';

export function* sagaFetchDocumentsHistory() {
  const { id }: Corporate = yield select(requireCorporate, 'sagaFetchDocumentsHistory');
  const history: DocumentHistoryItem[] = yield call(InvoiceApi.getDocumentsHistory, id);
  yield put(setDocumentsHistory(history));
}
