/*
 * Turns the credentials sent to the token address into tokens, with one function for each grant
 * type. Password and refresh token both end in grant, which builds the full answer. When a refresh
 * asks for the scope "mfa" and the second factor is on, it is denied with an mfa_token; that token
 * and an SMS code then give an access token of the kind "smsCheck". Wrong passwords and the second
 * factor's switch are kept in the sandbox's state.
 */
import { record, text } from '../../checks';
import { type User, users } from '../../personas';
import { issueToken, readToken, tokenSettings } from '../../tokens';
import { defineState } from '../../world';
import { type ScaScope, scaClaims } from '../sca/scaClaims';
import { deny } from './deny';
import { findRefreshToken, issueRefreshToken, rotation } from './refreshTokens';
import { checkSmsCode } from './smsCodes';

const MAX_WRONG_PASSWORDS = 10;

/** For each address, in a row. */
const wrongPasswords = defineState(
  'wrongPasswords',
  (): Record<string, number> => ({ 'maud@mail.example': MAX_WRONG_PASSWORDS }),
);

/** Lets the user in again, whatever passwords were tried before. */
export const unlock = (email: string) => delete wrongPasswords()[email];

const PASSWORD_FIELDS = record({
  grant_type: text,
  client_id: text,
  username: text,
  password: text,
  realm: text,
  audience: text,
  scope: text,
});

function grantByPassword(body: unknown) {
  const { client_id, username, password, scope } = PASSWORD_FIELDS(body, '');
  const failures = wrongPasswords();
  // Looked at before the password, so a blocked address is refused even with the right one. The
  // tenth wrong password in a row still gets 403, the next attempt 429.
  if (failures[username] >= MAX_WRONG_PASSWORDS) {
    deny(
      429,
      'too_many_attempts',
      'Your account has been blocked after multiple consecutive login attempts.',
    );
  }
  const user = users().find((each) => each.email === username.toLowerCase());
  // An unknown address has no password to match, so it gets the same answer as a wrong password.
  if (user?.password !== password) {
    failures[username] = (failures[username] ?? 0) + 1;
    deny(403, 'invalid_grant', 'Wrong email or password.');
  }
  delete failures[username];
  return grant(user, scope, client_id);
}

/** Whether the provider asks for an SMS code before it grants the scope "mfa". */
export const secondFactor = defineState('secondFactor', () => ({ isAsked: true }));

const REFRESH_FIELDS = record({ grant_type: text, client_id: text, refresh_token: text, scope: text });

function grantByRefreshToken(body: unknown) {
  const { client_id, refresh_token, scope } = REFRESH_FIELDS(body, '');
  const known = findRefreshToken(refresh_token);
  const user = users().find(({ id }) => id === known?.userId);
  // Also covers a token whose user no longer exists.
  if (!known || !user) deny(403, 'invalid_grant', 'Unknown or invalid refresh token.');
  if (secondFactor().isAsked && scope.split(' ').includes('mfa')) {
    deny(403, 'mfa_required', 'Multifactor authentication required', {
      mfa_token: issueToken(user, undefined, 'mfa'),
    });
  }
  // JSON leaves out the undefined field, so the application receives no new refresh token and goes
  // on with its old one.
  if (!rotation().isOn) return { ...grant(user, scope, client_id), refresh_token: undefined };
  // Keeps the time of the first use when the token is used again.
  known.usedAt ??= Date.now();
  return grant(user, scope, client_id);
}

const SMS_CODE_FIELDS = record({
  grant_type: text,
  client_id: text,
  mfa_token: text,
  oob_code: text,
  binding_code: text,
});

function grantBySmsCode(body: unknown) {
  const { mfa_token, oob_code, binding_code } = SMS_CODE_FIELDS(body, '');
  const user = readToken(mfa_token, 'mfa')?.user;
  if (!user || !checkSmsCode(user.id, oob_code, binding_code)) {
    deny(403, 'invalid_grant', 'Invalid binding_code.');
  }
  // Proves the SMS check alone: there is no refresh token and no scope.
  return { access_token: issueToken(user, undefined, 'smsCheck') };
}

export const GRANTS: Record<string, (body: unknown) => object> = {
  'http://auth0.com/oauth/grant-type/password-realm': grantByPassword,
  refresh_token: grantByRefreshToken,
  'http://auth0.com/oauth/grant-type/mfa-oob': grantBySmsCode,
};

/**
 * Splits a word at its first colon, so a value may itself contain colons.
 */
const SCA_ITEM = /^(deviceSerialNumber|deviceName|actionId):(.*)$/;

/**
 * The scope "openid deviceName:My%20phone" gives the device name "My phone" and returns the scope
 * "openid". The name is sent encoded because a space would split it into two words.
 */
function grant(user: User, scope: string, clientId: string) {
  const words = scope.split(' ').filter(Boolean);
  const sca: ScaScope = {};
  for (const word of words) {
    const [, name, value] = SCA_ITEM.exec(word) ?? [];
    // The application may name a phone twice: the one it speaks of, then the one it remembers.
    if (name) sca[name as keyof ScaScope] ??= name === 'deviceName' ? decodeURI(value) : value;
  }
  return {
    access_token: issueToken(user, scaClaims(user.id, sca), 'access', clientId),
    refresh_token: issueRefreshToken(user.id),
    // The application stores this text and adds to it at each refresh: repeating its items would let it grow.
    scope: words.filter((word) => !SCA_ITEM.test(word)).join(' '),
    expires_in: tokenSettings().lifetimeInSeconds,
  };
}
