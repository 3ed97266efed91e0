/*
 * Talks to the identity provider over IdentityClient and turns its replies into plain data or an
 * IdentityError. Calls that post go through post, which adds the client id, and every reply passes
 * bodyOf, which judges the status. Signing in and refreshing also share requestCredentials, which
 * measures the provider's clock by the new token before it hands the credentials back; storing
 * them is left to the caller.
 */
import type { AxiosResponse } from 'axios';
import { IdentityClient } from '@/business/user/identity/IdentityClient';
import { IdentityError } from '@/business/user/identity/IdentityError';
import { compareClocks } from '@/business/user/identity/tokenAge';
import { SETTINGS } from '@/settings';

/** What the phone keeps of a sign-in. */
export type StoredCredentials = { accessToken: string; refreshToken?: string; scope: string };

type SignUp = { email: string; password: string; attributes: Record<string, string | undefined> };

type UserInfo = { sub: string; email: string; email_verified: boolean; [claim: string]: unknown };

/** The setting holds a domain, or for development a whole address. */
function addressOf(path: string): string {
  const domain = SETTINGS.AUTH0_DOMAIN ?? '';
  return `${/^https?:/.test(domain) ? domain : `https://${domain}`}${path}`;
}

function bodyOf({ status, data }: AxiosResponse) {
  // IdentityClient lets every status through, so a refusal arrives here as an ordinary reply. A
  // body that is text or null becomes an empty object, and the error then carries no name from the
  // provider.
  if (status >= 400) throw new IdentityError(typeof data === 'object' ? { ...data } : {});
  return data;
}

async function post(path: string, body: object) {
  return bodyOf(await IdentityClient.post(addressOf(path), { client_id: SETTINGS.AUTH0_CLIENTID, ...body }));
}

async function requestCredentials(body: object): Promise<StoredCredentials> {
  // Has to be taken before the request: compareClocks subtracts it from the token's iat. Asked for
  // at 990 s and issued at 1000 s, a token gives a difference of 10 s.
  const askedAt = Date.now();
  const { access_token, refresh_token, scope } = await post('/oauth/token', body);
  if (!access_token) throw new Error('the identity provider gave no token');
  compareClocks(access_token, askedAt);
  // The refresh token may be undefined here; refreshCredentials then goes on with the one it has.
  return { accessToken: access_token, refreshToken: refresh_token, scope };
}

/** The identity provider. A refusal is an `IdentityError`. */
export const auth0 = {
  signIn: ({ username, password, scope }: { username: string; password: string; scope: string }) =>
    requestCredentials({
      grant_type: 'http://auth0.com/oauth/grant-type/password-realm',
      username,
      password,
      realm: SETTINGS.AUTH0_CONNECTION,
      audience: SETTINGS.AUTH0_AUDIENCE,
      scope,
    }),
  refresh: ({ refreshToken, scope }: { refreshToken: string; scope: string }) =>
    requestCredentials({ grant_type: 'refresh_token', refresh_token: refreshToken, scope }),
  async getUserInfo(accessToken: string): Promise<UserInfo> {
    const headers = { Authorization: `Bearer ${accessToken}` };
    return bodyOf(await IdentityClient.get(addressOf('/userinfo'), { headers }));
  },
  signUp: ({ email, password, attributes }: SignUp) =>
    post('/dbconnections/signup', {
      connection: SETTINGS.AUTH0_CONNECTION,
      email,
      username: email,
      password,
      user_metadata: attributes,
    }),
  sendPasswordEmail: (email: string) =>
    post('/dbconnections/change_password', { connection: SETTINGS.AUTH0_CONNECTION, email }),
  // Sends nothing: it only builds the address, with the client id escaped for the query.
  getLogoutAddress: () =>
    addressOf(`/v2/logout?client_id=${encodeURIComponent(SETTINGS.AUTH0_CLIENTID ?? '')}`),
};
