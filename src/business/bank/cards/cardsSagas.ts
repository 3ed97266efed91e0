import { all } from 'redux-saga/effects';

export function* cardsSagas() {
  yield all([]);
}
