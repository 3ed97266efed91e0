/*
 * Runs an empty list of effects, so it ends at once.
 */
import { all } from 'redux-saga/effects';

export function* servicesSaga() {
  yield all([]);
}
