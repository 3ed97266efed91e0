import { call, put } from 'redux-saga/effects';
import { UserApi } from '@/business/user/UserApi';
import { setAuthenticatedUser } from '@/business/user/userSlice';
import type { AuthenticatedUser } from '@/business/user/userTypes';
import { EnumTrackedEvents } from '@/core/analytics/EnumTrackedEvents';
import { trackEvent } from '@/core/analytics/trackEvent';
import { setLogContext } from '@/core/errors/logging';

export function* sagaGetUser() {
  yield put(trackEvent(EnumTrackedEvents.SIGN_IN_AUTH0_GET_USER_INIT));
  const user: AuthenticatedUser = yield call(UserApi.getUser);
  setLogContext(user);
  yield put(setAuthenticatedUser({ user }));
  return user;
}
