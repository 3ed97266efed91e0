/*
 * Uploads a picture for a transaction and returns the server's reply. It dispatches nothing
 * itself, and unlike the sagas that change notes it takes no turn in inTurn.
 */
import { call, select } from 'redux-saga/effects';
import type { postTransactionAttachment } from '@/business/bank/transactions/transactionsActions';
import { transactionsApi } from '@/business/bank/transactions/transactionsApi';
import type { ReceiptReading } from '@/business/bank/transactions/transactionsTypes';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { requireCorporate } from '@/business/corporate/sagas/requireCorporate';
import { appendFile } from '@/platform/form-file';

export function* sagaPostTransactionAttachment({
  payload: { transaction, uri },
}: ReturnType<typeof postTransactionAttachment>) {
  const { id: corporateId }: Corporate = yield select(requireCorporate, 'sagaPostTransactionAttachment');
  // appendFile fills this object in place, its result being unused, so it has to finish before the
  // request goes out.
  const payload = new FormData();
  // Whatever the picture is, the server finds out by itself.
  yield call(appendFile, payload, 'file', { uri, type: 'image/jpeg', name: 'attachment.jpg' });
  // The form data gets only the file here; the ids beside it say which transaction it is for.
  const reading: ReceiptReading = yield call(transactionsApi.postTransactionAttachment, {
    corporateId,
    accountId: transaction.accountId,
    transactionId: transaction.id,
    payload,
  });
  return reading;
}
