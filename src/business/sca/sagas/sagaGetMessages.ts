import { call, put } from 'redux-saga/effects';
import { getNewMessages } from '@/business/sca/scaSdkBridge';
import { setMessages } from '@/business/sca/scaSlice';
import type { ScaMessage } from '@/business/sca/scaTypes';

/** Silent for the user: it runs every few seconds. */
export function* sagaGetMessages() {
  const messages: ScaMessage[] = yield call(getNewMessages);
  yield put(setMessages(messages));
}
