/*
 * Patches the phone number with the tokens from the action, refreshes the credentials, then
 * dispatches a reload of the user without waiting for it.
 */
import { call, put } from 'redux-saga/effects';
import { refreshCredentials } from '@/business/user/identity/credentials';
import { UserApi } from '@/business/user/UserApi';
import { getUser, type updatePhoneNumber } from '@/business/user/userActions';

export function* sagaUpdatePhoneNumber({ payload }: ReturnType<typeof updatePhoneNumber>) {
  yield call(UserApi.patchPhoneNumber, payload.phoneNumber, payload.mfaToken, payload.accessToken);
  yield call(refreshCredentials);
  yield put(getUser());
}
