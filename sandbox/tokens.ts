import type { FastifyRequest } from 'fastify';
import { type User, users } from './personas';
import { refuse } from './refuse';

// Nothing outside this file knows what a token is made of.
const PREFIX = 'sandbox.';

export function issueToken(user: User): string {
  return PREFIX + user.id;
}

/** The user whose token the request bears. */
export function requireUser(request: FastifyRequest): User {
  const bearer = request.headers.authorization?.match(/^Bearer (.+)$/)?.[1];
  return users().find((user) => issueToken(user) === bearer) ?? refuse(401, 'unauthorized');
}
