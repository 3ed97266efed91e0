/*
 * Sends a transfer order and returns the reply, reading the account again whenever money has left
 * it or may have.
 */
import { call, put } from 'redux-saga/effects';
import { sagaClearScaMessages } from '@/business/bank/transfers/sagas/sagaClearScaMessages';
import { type postTransferRequest, readAfterTransfer } from '@/business/bank/transfers/transfersActions';
import { transfersApi } from '@/business/bank/transfers/transfersApi';
import { giveOrder, isRefusal } from '@/core/sagas/giveOrder';

type Reply = Awaited<ReturnType<typeof transfersApi.postTransferRequest>>;

export function* sagaPostTransferRequest({ payload }: ReturnType<typeof postTransferRequest>) {
  // This only describes the action: nothing is dispatched until `read` is yielded, which happens
  // on one path at most.
  const read = put(readAfterTransfer({ accountId: payload.senderAccountId }));
  let reply: Reply;
  try {
    reply = yield* giveOrder<Reply>('accounts/transfer', call(transfersApi.postTransferRequest, payload));
  } catch (error) {
    // Without an answer the money may have left.
    if (!isRefusal(error)) yield read;
    // Thrown again so that the caller still learns of the failure.
    throw error;
  }
  // Held back for an approval, it hasn't.
  if (!reply?.scaAction) yield read;
  yield call(sagaClearScaMessages);
  return reply;
}
