import { call } from 'redux-saga/effects';
import { refreshCredentials } from '@/business/user/identity/credentials';
import { requestMfaOobToken } from '@/business/user/identity/mfaCalls';
import { sagaRefreshUser } from '@/business/user/sagas/sagaGetUser';
import { UserApi } from '@/business/user/UserApi';
import type { confirmPhoneNumber } from '@/business/user/userActions';
import type { AuthenticatedUser } from '@/business/user/userTypes';

export function* sagaConfirmPhoneNumber({ payload }: ReturnType<typeof confirmPhoneNumber>) {
  const { mfaToken, oobCode, phoneNumber, codeConfirm } = payload;
  const { data }: Awaited<ReturnType<typeof requestMfaOobToken>> = yield call(
    requestMfaOobToken,
    mfaToken,
    oobCode,
    codeConfirm,
  );
  yield call(UserApi.patchPhoneNumber, phoneNumber, mfaToken, data.access_token);
  // The number reaches the user record with the next token.
  yield call(refreshCredentials);
  const user: AuthenticatedUser = yield call(sagaRefreshUser);
  return { user };
}
