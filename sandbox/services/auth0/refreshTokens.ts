import { randomUUID } from 'node:crypto';
import { defineState } from '../../world';

interface RefreshToken {
  token: string;
  userId: string;
  /** Milliseconds since 1970. */
  usedAt?: number;
}

/** A reply may get lost on its way: whoever asks again with the old token must not be locked out. */
const GRACE = 60_000;

/** Without rotation a refresh gives no new refresh token, and the old one stays good. */
export const rotation = defineState('refreshTokenRotation', () => ({ isOn: true }));

const refreshTokens = defineState('refreshTokens', (): RefreshToken[] => []);

export function issueRefreshToken(userId: string): string {
  const token = `refresh-${randomUUID()}`;
  refreshTokens().push({ token, userId });
  return token;
}

export function findRefreshToken(token: string): RefreshToken | undefined {
  const found = refreshTokens().find((each) => each.token === token);
  return found && Date.now() - (found.usedAt ?? Date.now()) < GRACE ? found : undefined;
}

export function revokeRefreshTokens(userId: string): void {
  const kept = refreshTokens().filter((each) => each.userId !== userId);
  refreshTokens().splice(0, Number.POSITIVE_INFINITY, ...kept);
}
