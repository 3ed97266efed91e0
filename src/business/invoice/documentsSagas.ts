import { all } from 'redux-saga/effects';

export function* documentsSagas() {
  yield all([]);
}
