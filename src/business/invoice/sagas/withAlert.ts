import { put } from 'redux-saga/effects';
import { alertOf } from '@/core/alerts/alertOf';

/** Makes a saga that never fails: the user is told instead, and whoever waits gets `fallback`. */
export function withAlert<Arguments extends unknown[], Result, Fallback = null>(
  saga: (...args: Arguments) => Generator<unknown, Result>,
  fallback = null as Fallback,
) {
  return function* alerting(...args: Arguments): Generator<unknown, Result | Fallback> {
    try {
      return yield* saga(...args);
    } catch (error) {
      yield put(alertOf(error));
      return fallback;
    }
  };
}
