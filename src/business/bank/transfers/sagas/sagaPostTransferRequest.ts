import { call } from 'redux-saga/effects';
import { sagaClearScaMessages } from '@/business/bank/transfers/sagas/sagaClearScaMessages';
import type { postTransferRequest } from '@/business/bank/transfers/transfersActions';
import { transfersApi } from '@/business/bank/transfers/transfersApi';

export function* sagaPostTransferRequest({ payload }: ReturnType<typeof postTransferRequest>) {
  const reply: Awaited<ReturnType<typeof transfersApi.postTransferRequest>> = yield call(
    transfersApi.postTransferRequest,
    payload,
  );
  yield call(sagaClearScaMessages);
  return reply;
}
