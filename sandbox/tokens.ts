import { createHmac, randomUUID } from 'node:crypto';
import type { FastifyRequest } from 'fastify';
import { type User, users } from './personas';
import { refuse } from './refuse';
import type { ScaClaims } from './services/sca/scaClaims';
import { defineState } from './world';

/**
 * What a token is good for: every call of the back end, the calls that want a fresh proof by SMS code,
 * or getting that proof.
 */
type Purpose = 'access' | 'smsCheck' | 'mfa';

interface Payload {
  sub: string;
  name: string;
  /** Seconds since 1970, as `exp`. */
  iat: number;
  exp: number;
  jti: string;
  purpose: Purpose;
  sca?: ScaClaims;
  /** The application that the user signed in with. */
  clientId?: string;
}

export const tokenSettings = defineState('tokenSettings', () => ({ lifetimeInSeconds: 3600 }));

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');
// Tokens are signed, not remembered: a browser that is signed in bears a restart of the sandbox.
const sign = (content: string) => createHmac('sha256', 'sandbox').update(content).digest('base64url');

/** A JSON Web Token. What approvals the user still owes is fixed with it. */
export function issueToken(
  user: User,
  sca?: ScaClaims,
  purpose: Purpose = 'access',
  clientId?: string,
): string {
  const now = Math.floor(Date.now() / 1000);
  const payload: Payload = {
    sub: user.id,
    name: `${user.firstname} ${user.lastname}`,
    iat: now,
    exp: now + tokenSettings().lifetimeInSeconds,
    jti: randomUUID(),
    purpose,
    sca,
    clientId,
  };
  const content = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(payload)}`;
  return `${content}.${sign(content)}`;
}

/** Gives nothing for a token that is unknown, expired or meant for something else. */
export function readToken(token: string | undefined, purpose: Purpose) {
  const [header, content, signature] = token?.split('.') ?? [];
  if (!signature || signature !== sign(`${header}.${content}`)) return undefined;
  const payload: Payload = JSON.parse(Buffer.from(content, 'base64url').toString());
  if (payload.purpose !== purpose || payload.exp < Date.now() / 1000) return undefined;
  const user = users().find(({ id }) => id === payload.sub);
  return user && { user, sca: payload.sca, clientId: payload.clientId };
}

export const bearerOf = (request: FastifyRequest) =>
  request.headers.authorization?.match(/^Bearer (.+)$/)?.[1];

/** The user whose token the request bears. */
export function requireUser(request: FastifyRequest): User {
  return readToken(bearerOf(request), 'access')?.user ?? refuse(401, 'unauthorized');
}

/** The same for calls that take nothing but the token of an SMS check; their calls are declared "unchecked". */
export function requireSmsCheck(request: FastifyRequest): User {
  return readToken(bearerOf(request), 'smsCheck')?.user ?? refuse(401, 'unauthorized');
}
