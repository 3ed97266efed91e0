import { call } from 'redux-saga/effects';
import { sagaGetDevices } from '@/business/sca/sagas/sagaGetDevices';
import { SCA_FAILED } from '@/business/sca/sagas/scaFailed';
import type { registerDevice } from '@/business/sca/scaActions';
import { callRegister } from '@/business/sca/scaSdkBridge';
import { withAlert } from '@/core/sagas/withAlert';

/** Makes this phone the one that approves the user's operations. */
export const sagaRegisterDevice = withAlert(function* ({ payload }: ReturnType<typeof registerDevice>) {
  yield call(callRegister, payload.registrationCode, payload.pinCode);
  yield call(sagaGetDevices);
}, SCA_FAILED);
