import { call, put } from 'redux-saga/effects';
import { SCA_FAILED } from '@/business/sca/sagas/scaFailed';
import { getDevices, type registerDevice } from '@/business/sca/scaActions';
import { callRegister } from '@/business/sca/scaSdkBridge';
import { withAlert } from '@/core/sagas/withAlert';
import { UserStorage } from '@/core/storage/UserStorage';

/** Makes this phone the one that approves the user's operations. */
export const sagaRegisterDevice = withAlert(function* ({ payload }: ReturnType<typeof registerDevice>) {
  yield call(callRegister, payload.registrationCode, payload.pinCode);
  // A "yes" may be somebody else's, whose fingers the phone still knows. The next step asks anew.
  const isAllowed: boolean | undefined = yield call(UserStorage.getScaBiometricsActivated);
  // Not written needlessly: a full phone would be registered without leading on.
  if (isAllowed) yield call(UserStorage.setScaBiometricsActivated, false);
  // Not waited for, as the phone is registered. It ends a load that began before.
  yield put(getDevices());
}, SCA_FAILED);
