/*
 * Starts all the requests behind the invoicing tab side by side, then marks the documents as
 * ready. An error that gets past the single loads marks them as failed instead, and goes on to the
 * caller inside a CustomError.
 */
import { all, call, put } from 'redux-saga/effects';
import { EnumReadyStatus } from '@/business/bank/accounts/accountsConstants';
import { fetchProviders } from '@/business/bank/accounts/aggregationActions';
import { EnumDocumentType } from '@/business/invoice/documentConstants';
import { setDocumentsReady } from '@/business/invoice/documentSlice';
import { sagaFetchCountByStatus } from '@/business/invoice/sagas/sagaFetchCountByStatus';
import { sagaFetchCustomers } from '@/business/invoice/sagas/sagaFetchCustomers';
import { sagaFetchFirstPage } from '@/business/invoice/sagas/sagaFetchDocuments';
import { sagaFetchSettings } from '@/business/invoice/sagas/settings';
import { CustomError } from '@/core/errors/CustomError';
import { attempt } from '@/core/sagas/attempt';

/**
 * Effects are plain descriptions of calls: made once here, they run anew each time the saga yields
 * them.
 */
const LOADS = [
  call(sagaFetchFirstPage, { type: EnumDocumentType.INVOICE }),
  call(sagaFetchFirstPage, { type: EnumDocumentType.ESTIMATE }),
  call(sagaFetchCountByStatus),
  call(sagaFetchCustomers),
  call(sagaFetchSettings),
];

/** Loads what the invoicing tab shows. A request that fails has told the user, and doesn't count as a failure here. */
export function* sagaLoadDocumentsData() {
  try {
    // `all` gives up on the other loads at the first error, which is why each one is wrapped in
    // attempt. The providers are merely asked for: put doesn't wait for their answer.
    yield all([put(fetchProviders()), ...LOADS.map((load) => call(attempt, load))]);
    yield put(setDocumentsReady(EnumReadyStatus.READY));
  } catch (error) {
    yield put(setDocumentsReady(EnumReadyStatus.ERROR));
    throw new CustomError({ message: 'sagaLoadDocumentsData an error occured', data: { error } });
  }
}
