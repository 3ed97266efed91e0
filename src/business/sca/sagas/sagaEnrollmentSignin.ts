import { call, put } from 'redux-saga/effects';
import { sagaGetDeviceSerialNumber } from '@/business/sca/sagas/sagaGetDeviceSerialNumber';
import type { enrollmentSignin } from '@/business/sca/scaActions';
import { sagaSignInSuccess } from '@/business/user/sagas/sagaSignInSuccess';
import { UserApi } from '@/business/user/UserApi';
import { getAuthorization } from '@/business/user/userActions';
import { setAuthenticatedUser } from '@/business/user/userSlice';
import type { AuthenticatedUser } from '@/business/user/userTypes';

/** Reads the user anew, who now has an enrolled phone, and goes on where the sign-in stopped for it. */
export function* sagaEnrollmentSignin({ payload }: ReturnType<typeof enrollmentSignin>) {
  const serialNumber: string | null = yield call(sagaGetDeviceSerialNumber);
  const user: AuthenticatedUser = yield call(UserApi.getUser, {
    deviceName: payload.deviceName,
    deviceSerialNumber: serialNumber ?? undefined,
  });
  yield put(setAuthenticatedUser({ user }));
  yield call(sagaSignInSuccess);
  // Not waited for: the push service may never answer.
  yield put(getAuthorization());
}
