/*
 * Ties the two transfer actions, sending and the reading afterwards, to their sagas, and runs both
 * watchers side by side under one root saga.
 */
import { all } from 'redux-saga/effects';
import { sagaPostTransferRequest } from '@/business/bank/transfers/sagas/sagaPostTransferRequest';
import { sagaReadAfterTransfer } from '@/business/bank/transfers/sagas/sagaReadAfterTransfer';
import { postTransferRequest, readAfterTransfer } from '@/business/bank/transfers/transfersActions';
import { watch } from '@/core/sagas/watch';

export function* transferRequestSaga() {
  yield all([
    watch(postTransferRequest.type, sagaPostTransferRequest),
    watch(readAfterTransfer.type, sagaReadAfterTransfer),
  ]);
}
