/*
 * Signs in with a password, then loads the company data if the user has a corporateId. Without one
 * it ends early with the user alone, tracking the missing id instead of a success.
 */
import { call, put } from 'redux-saga/effects';
import { sagaLoadUserDataMandatory, type UserData } from '@/business/user/sagas/sagaLoadUserDataMandatory';
import { sagaSignIn } from '@/business/user/sagas/sagaSignIn';
import type { signIn } from '@/business/user/userActions';
import type { AuthenticatedUser } from '@/business/user/userTypes';
import { EnumTrackedEvents } from '@/core/analytics/EnumTrackedEvents';
import { trackEvent } from '@/core/analytics/trackEvent';

/** What a sign-in gives; without a company there is the user alone. */
export type SignInResult = { user: AuthenticatedUser } & Partial<UserData>;

export function* sagaSignInAndLoadUserData(action: ReturnType<typeof signIn>) {
  const user: AuthenticatedUser = yield call(sagaSignIn, action);
  if (!user.corporateId) {
    yield put(trackEvent(EnumTrackedEvents.SIGN_IN_MISSING_CORPORATE_ID));
    return { user } satisfies SignInResult;
  }
  // If this load throws, the caller gets the error although the credentials and the user are
  // already stored, and no success is tracked.
  const data: UserData = yield call(sagaLoadUserDataMandatory);
  yield put(trackEvent({ eventType: EnumTrackedEvents.SIGN_IN_SUCCESS, eventData: user }));
  return { user, ...data } satisfies SignInResult;
}
