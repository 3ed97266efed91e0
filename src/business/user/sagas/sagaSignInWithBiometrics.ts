/*
 * Refreshes the stored credentials, reads the user with them, remembers the sign-in and loads the
 * company data. The refresh must come first, since the later calls rely on its credentials. Unlike
 * the password sign-in, it loads the data without looking at the user's corporateId first.
 */
import { call } from 'redux-saga/effects';
import { refreshCredentials } from '@/business/user/identity/credentials';
import { rememberSignIn } from '@/business/user/sagas/rememberSignIn';
import { sagaGetUser } from '@/business/user/sagas/sagaGetUser';
import { sagaLoadUserDataMandatory, type UserData } from '@/business/user/sagas/sagaLoadUserDataMandatory';
import type { signInWithBiometrics } from '@/business/user/userActions';
import type { AuthenticatedUser } from '@/business/user/userTypes';
import { attempt } from '@/core/sagas/attempt';

/** Signs in from the stored credentials, once a finger or a face has opened the way to them. */
export function* sagaSignInWithBiometrics({ payload }: ReturnType<typeof signInWithBiometrics>) {
  // The flag comes after the spread, so it wins over a payload field of the same name.
  yield call(refreshCredentials, { ...payload, refreshInvalidScaAction: true });
  const user: AuthenticatedUser = yield call(sagaGetUser);
  yield* attempt(call(rememberSignIn, user, payload));
  const data: UserData = yield call(sagaLoadUserDataMandatory);
  return { user, ...data };
}
