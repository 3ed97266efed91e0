import { call } from 'redux-saga/effects';
import { locateNotes } from '@/business/bank/transactions/sagas/notes';
import type { postTransactionAttachment } from '@/business/bank/transactions/transactionsActions';
import { transactionsApi } from '@/business/bank/transactions/transactionsApi';
import type { NotesLocation, ReceiptReading } from '@/business/bank/transactions/transactionsTypes';
import { appendFile } from '@/platform/form-file';

export function* sagaPostTransactionAttachment({
  payload: { transaction, uri },
}: ReturnType<typeof postTransactionAttachment>) {
  const location: NotesLocation = yield call(locateNotes, transaction);
  const payload = new FormData();
  // Whatever the picture is, the server finds out by itself.
  yield call(appendFile, payload, 'file', { uri, type: 'image/jpeg', name: 'attachment.jpg' });
  const reading: ReceiptReading = yield call(transactionsApi.postTransactionAttachment, {
    ...location,
    payload,
  });
  return reading;
}
