import { call, put, select } from 'redux-saga/effects';
import { selectCorporate } from '@/business/corporate/corporateSelectors';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { setDocumentsHistory } from '@/business/invoice/documentSlice';
import type { DocumentHistoryItem } from '@/business/invoice/documentTypes';
import { InvoiceApi } from '@/business/invoice/InvoiceApi';
import { CustomError } from '@/core/errors/CustomError';

export function* sagaFetchDocumentsHistory() {
  const corporate: Corporate | null = yield select(selectCorporate);
  if (!corporate) throw new CustomError({ overrideName: 'sagaFetchDocumentsHistory: Corporate is missing' });
  const history: DocumentHistoryItem[] = yield call(InvoiceApi.getDocumentsHistory, corporate.id);
  yield put(setDocumentsHistory(history));
}
