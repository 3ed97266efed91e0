import { put } from 'redux-saga/effects';
import { clearMessages } from '@/business/sca/scaSdkBridge';
import { setMessages } from '@/business/sca/scaSlice';
import { logError } from '@/core/errors/logging';

/** After an operation has gone through: no request for its approval may stay on the screen. */
export function* sagaClearScaMessages() {
  clearMessages().catch(logError);
  yield put(setMessages([]));
}
