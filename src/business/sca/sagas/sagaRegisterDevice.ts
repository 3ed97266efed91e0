import { call } from 'redux-saga/effects';
import { reportScaFailure } from '@/business/sca/sagas/reportScaFailure';
import { sagaGetDevices } from '@/business/sca/sagas/sagaGetDevices';
import type { registerDevice } from '@/business/sca/scaActions';
import { callRegister } from '@/business/sca/scaSdkBridge';

/** Makes this phone the one that approves the user's operations. */
export function* sagaRegisterDevice({ payload }: ReturnType<typeof registerDevice>) {
  try {
    yield call(callRegister, payload.registrationCode, payload.pinCode);
    yield call(sagaGetDevices);
  } catch (error) {
    yield* reportScaFailure('An error occured during the device enrollment', error);
    throw error;
  }
}
