/*
 * Requests an SMS code without passing a number, and returns the answer unchanged.
 */
import { call } from 'redux-saga/effects';
import { sendSmsCode } from '@/business/user/identity/sendSmsCode';

export function* sagaAskToValidatePhoneNumber() {
  const sent: Awaited<ReturnType<typeof sendSmsCode>> = yield call(sendSmsCode);
  return sent;
}
