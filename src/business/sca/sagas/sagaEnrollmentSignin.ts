import { call, put } from 'redux-saga/effects';
import { sagaGetDeviceSerialNumber } from '@/business/sca/sagas/sagaGetDeviceSerialNumber';
import { SCA_FAILED } from '@/business/sca/sagas/scaFailed';
import type { enrollmentSignin } from '@/business/sca/scaActions';
import { UserApi } from '@/business/user/UserApi';
import { getAuthorization, signInSuccess } from '@/business/user/userActions';
import { setAuthenticatedUser } from '@/business/user/userSlice';
import type { AuthenticatedUser } from '@/business/user/userTypes';
import { showTabs } from '@/core/navigation/showTabs';
import { withAlert } from '@/core/sagas/withAlert';

/** Reads the user anew, who now has an enrolled phone, and goes on where the sign-in stopped for it. */
export const sagaEnrollmentSignin = withAlert(function* ({ payload }: ReturnType<typeof enrollmentSignin>) {
  const serialNumber: string | null = yield call(sagaGetDeviceSerialNumber);
  const user: AuthenticatedUser = yield call(UserApi.getUser, {
    deviceName: payload.deviceName,
    deviceSerialNumber: serialNumber ?? undefined,
  });
  yield put(setAuthenticatedUser({ user }));
  // First: a link or a push that has waited for the sign-in opens its page above the tabs.
  yield call(showTabs);
  // Not waited for: the tabs show how far the loads are, and the push service may never answer.
  yield put(signInSuccess());
  yield put(getAuthorization());
}, SCA_FAILED);
