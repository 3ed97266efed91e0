/** By how many seconds the provider's clock is ahead of the phone's, which may be set to any time. */
let difference = 0;

function readTimes(accessToken: string): { exp: number; iat?: number } {
  const payload = accessToken.split('.')[1].replace(/-/g, '+').replace(/_/g, '/');
  // Names in it come out garbled, since atob knows no UTF-8; only the times are read.
  return JSON.parse(atob(payload.padEnd(Math.ceil(payload.length / 4) * 4, '=')));
}

/** Compares the two clocks by a new token. `askedAt` is the phone's time when it was asked for. */
export function compareClocks(accessToken: string, askedAt: number): void {
  const { iat } = readTimes(accessToken);
  difference = iat ? iat - askedAt / 1000 : 0;
}

export const isExpired = (accessToken: string) =>
  !(Date.now() / 1000 + difference <= readTimes(accessToken).exp);
