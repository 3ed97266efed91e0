import { call, put, select } from 'redux-saga/effects';
import { UserApi } from '@/business/user/UserApi';
import { forgetFormerUser } from '@/business/user/userActions';
import { selectAuthenticatedUser } from '@/business/user/userSelectors';
import { setAuthenticatedUser } from '@/business/user/userSlice';
import type { AuthenticatedUser } from '@/business/user/userTypes';
import { EnumTrackedEvents } from '@/core/analytics/EnumTrackedEvents';
import { trackEvent } from '@/core/analytics/trackEvent';
import { setLogContext } from '@/core/errors/logging';

function* fetchUser() {
  yield put(trackEvent(EnumTrackedEvents.SIGN_IN_AUTH0_GET_USER_INIT));
  const user: AuthenticatedUser = yield call(UserApi.getUser);
  const held: AuthenticatedUser | null = yield select(selectAuthenticatedUser);
  return { user, isAnother: held !== null && held.id !== user.id };
}

function* keep(user: AuthenticatedUser) {
  setLogContext(user);
  yield put(setAuthenticatedUser({ user }));
  return user;
}

/** Reads who has just signed in. Nothing of a former user may stay. */
export function* sagaGetUser() {
  const { user, isAnother }: { user: AuthenticatedUser; isAnother: boolean } = yield call(fetchUser);
  if (isAnother) yield put(forgetFormerUser());
  return (yield call(keep, user)) as AuthenticatedUser;
}

/** Reads again what the provider knows of the user. One who is signing in meanwhile comes with the sign-in. */
export function* sagaRefreshUser() {
  const { user, isAnother }: { user: AuthenticatedUser; isAnother: boolean } = yield call(fetchUser);
  return isAnother ? user : ((yield call(keep, user)) as AuthenticatedUser);
}
