/*
 * Exchanges the typed code for a token and returns the reply's data. A reply without data is
 * logged with its status and headers and doesn't throw, so the caller gets an object with an
 * access_token field either way.
 */
import { call } from 'redux-saga/effects';
import { requestMfaOobToken } from '@/business/user/identity/mfaCalls';
import type { validateMfaCode } from '@/business/user/userActions';
import { logErrorMessage } from '@/core/errors/logging';

export function* sagaValidateMfaCode({ payload }: ReturnType<typeof validateMfaCode>) {
  const { mfaToken, oobCode, codeConfirm } = payload;
  const reply: Awaited<ReturnType<typeof requestMfaOobToken>> = yield call(
    requestMfaOobToken,
    mfaToken,
    oobCode,
    codeConfirm,
  );
  if (reply.data) return reply.data;
  const { status, headers } = reply;
  logErrorMessage('Error while trying to validate request by MFA', { status, headers });
  return { access_token: '' };
}
