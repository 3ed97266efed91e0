import { retry } from 'redux-saga/effects';

const PAUSE = 3000;

/**
 * Reads what an order may have changed: a failure goes unsaid, and it is tried again every few seconds. Its watcher ends
 * it with the sign-out.
 */
export const readUntilDone = <Arguments extends unknown[]>(
  load: (...args: Arguments) => Generator,
  ...args: Arguments
) => retry(Number.POSITIVE_INFINITY, PAUSE, load, ...args);
