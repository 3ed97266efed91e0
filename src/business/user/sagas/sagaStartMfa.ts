/*
 * Sends an SMS code to the given number and returns null unless the answer carries an oobCode.
 */
import { call } from 'redux-saga/effects';
import { sendSmsCode } from '@/business/user/identity/sendSmsCode';
import type { startSmsMfa } from '@/business/user/userActions';

export function* sagaStartMfa({ payload: { phoneNumber } }: ReturnType<typeof startSmsMfa>) {
  const sent: Awaited<ReturnType<typeof sendSmsCode>> = yield call(sendSmsCode, phoneNumber);
  return sent?.oobCode ? { ...sent, phoneNumber } : null;
}
