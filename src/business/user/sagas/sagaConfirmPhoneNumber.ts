/*
 * Trades the typed SMS code for an access token, uses that token to patch the phone number, then
 * reloads the user and writes the number into the store. The exchange has to come first, as the
 * patch needs its token. The caller gets back the user with the new number.
 */
import { call, put, select } from 'redux-saga/effects';
import { refreshCredentials } from '@/business/user/identity/credentials';
import { requestMfaOobToken } from '@/business/user/identity/mfaCalls';
import { sagaRefreshUser } from '@/business/user/sagas/sagaGetUser';
import { UserApi } from '@/business/user/UserApi';
import type { confirmPhoneNumber } from '@/business/user/userActions';
import { selectAuthenticatedUser } from '@/business/user/userSelectors';
import { setAuthenticatedUser } from '@/business/user/userSlice';
import type { AuthenticatedUser } from '@/business/user/userTypes';
import { attempt } from '@/core/sagas/attempt';

/** The number reaches the user record with the next token, or a little later. */
function* reloadUser() {
  yield call(refreshCredentials);
  yield call(sagaRefreshUser);
}

export function* sagaConfirmPhoneNumber({ payload }: ReturnType<typeof confirmPhoneNumber>) {
  const { mfaToken, oobCode, phoneNumber, codeConfirm } = payload;
  const { data }: Awaited<ReturnType<typeof requestMfaOobToken>> = yield call(
    requestMfaOobToken,
    mfaToken,
    oobCode,
    codeConfirm,
  );
  yield call(UserApi.patchPhoneNumber, phoneNumber, mfaToken, data.access_token);
  yield* attempt(call(reloadUser));
  const known: AuthenticatedUser = yield select(selectAuthenticatedUser);
  // The reloaded record may still lack the new number, so it is laid over the user read after the
  // reload.
  const user = { ...known, phoneNumber };
  yield put(setAuthenticatedUser({ user }));
  return { user };
}
