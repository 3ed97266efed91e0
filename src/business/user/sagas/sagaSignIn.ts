import { call, put } from 'redux-saga/effects';
import type { StoredCredentials } from '@/business/user/identity/auth0';
import { storeCredentials } from '@/business/user/identity/credentials';
import { forgetFormerOwner } from '@/business/user/sagas/forgetFormerOwner';
import { rememberSignIn } from '@/business/user/sagas/rememberSignIn';
import { sagaGetUser } from '@/business/user/sagas/sagaGetUser';
import { UserApi } from '@/business/user/UserApi';
import { forgetFormerUser, type signIn } from '@/business/user/userActions';
import type { AuthenticatedUser } from '@/business/user/userTypes';
import { EnumTrackedEvents } from '@/core/analytics/EnumTrackedEvents';
import { trackEvent } from '@/core/analytics/trackEvent';
import { attempt } from '@/core/sagas/attempt';
import { type ScaSigninAction, UserStorage } from '@/core/storage/UserStorage';

/** From a password to a user in the store, without any data of theirs. */
export function* sagaSignIn({ payload }: Pick<ReturnType<typeof signIn>, 'payload'>) {
  yield put(trackEvent(EnumTrackedEvents.SIGN_IN_INIT));
  const former: string | undefined = yield call(UserStorage.getUsername);
  const isAnother = !!former && former.toLowerCase() !== payload.username.toLowerCase();
  // What the former user has left to be sent must have stopped before there are other credentials to send it with.
  if (isAnother) yield put(forgetFormerUser());
  const action: ScaSigninAction | null = yield call(UserStorage.getScaSigninAction);
  const credentials: StoredCredentials = yield call(UserApi.signIn, {
    ...payload,
    actionId: action?.isValidated ? action.actionId : undefined,
  });
  // First: a later step may fail, and the new credentials would be open to the former user's finger.
  if (isAnother) yield call(forgetFormerOwner);
  // Or nobody knows whose finger it was that the phone allowed.
  else if (!former) yield* attempt(call(UserStorage.forgetSignInBiometrics));
  yield call(storeCredentials, credentials);
  const user: AuthenticatedUser = yield call(sagaGetUser);
  const rememberName = call(UserStorage.storeUsername, payload.username);
  // A former name has to go: once its owner signs in again, this user's finger would count as theirs.
  if (isAnother) yield rememberName;
  else yield* attempt(rememberName);
  yield* attempt(call(rememberSignIn, user, payload));
  return user;
}
