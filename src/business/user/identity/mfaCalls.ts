import type { AxiosRequestConfig, AxiosResponse } from 'axios';
import { IdentityClient } from '@/business/user/identity/IdentityClient';
import { isCustomError, logErrorMessage } from '@/core/errors/logging';
import { toQuery } from '@/core/requests/path';
import { SETTINGS } from '@/settings';

type Authenticator = { id: string; active: boolean; oob_channel?: string };
type Challenge = { oob_code?: string };

const GRANT_TYPE = 'http://auth0.com/oauth/grant-type/mfa-oob';
const FORM = 'application/x-www-form-urlencoded;charset=utf-8';

/**
 * Sends a request and reports its failure with `details`: what of the request may be told. Never in them are the MFA
 * token, the name of a sent code and the code itself.
 */
async function send<Body>(
  path: string,
  { headers, data }: Pick<AxiosRequestConfig, 'headers' | 'data'>,
  details?: object,
): Promise<AxiosResponse<Body>> {
  const api = `${SETTINGS.AUTH0_API}${path}`;
  try {
    const method = data ? 'POST' : 'GET';
    const reply = await IdentityClient.request<Body>({ method, url: api, headers, data });
    if (reply.status >= 200 && reply.status < 300) return reply;
    const { status, data: body } = reply;
    throw Object.assign(new Error(`The identity provider answered with ${status}`), {
      response: { status, data: body },
    });
  } catch (error) {
    const { message, response } = error as Error & { response?: object };
    logErrorMessage('Auth0 Exception', { error: { message, ...response }, api, ...details });
    throw error;
  }
}

const bearer = (mfaToken: string) => ({ Authorization: `Bearer ${mfaToken}` });

export const getMfaAuthenticators = (mfaToken: string) =>
  send<Authenticator[]>('/mfa/authenticators', { headers: bearer(mfaToken) });

/** Sends a code to the number of an authenticator. */
export function challengeMfaAuthenticator(mfaToken: string, authenticatorId: string) {
  const body = {
    client_id: SETTINGS.AUTH0_CLIENTID,
    challenge_type: 'oob',
    authenticator_id: authenticatorId,
  };
  const data = { ...body, mfa_token: mfaToken };
  return send<Challenge>('/mfa/challenge', { headers: bearer(mfaToken), data }, { body });
}

/** Registers a number, and sends a code to it. */
export function associateMfaAuthenticator(mfaToken: string, channel: string, phoneNumber: string) {
  const body = {
    client_id: SETTINGS.AUTH0_CLIENTID,
    authenticator_types: ['oob'],
    oob_channels: [channel],
    phone_number: phoneNumber,
  };
  return send<Challenge>('/mfa/associate', { headers: bearer(mfaToken), data: body }, { body });
}

/** Trades a typed code for an access token. */
export function requestMfaOobToken(mfaToken: string, oobCode: string, typedCode: string) {
  const fields = { grant_type: GRANT_TYPE, client_id: SETTINGS.AUTH0_CLIENTID };
  const form = toQuery({ ...fields, mfa_token: mfaToken, oob_code: oobCode, binding_code: typedCode });
  const headers = { 'content-type': FORM };
  return send<{ access_token: string }>(
    '/oauth/token',
    { headers, data: form },
    { header: headers, data: fields },
  );
}

/** Whether the provider has judged a typed code. A lost connection or the fault of a service says nothing about it. */
export function isCodeRefused(error: unknown): boolean {
  const { status = 0 } = (error as { response?: { status?: number } }).response ?? {};
  return !isCustomError(error) && status >= 400 && status < 500;
}
