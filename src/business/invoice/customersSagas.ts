import { all } from 'redux-saga/effects';

export function* customersSagas() {
  yield all([]);
}
