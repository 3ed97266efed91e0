import { all } from 'redux-saga/effects';

export function* billingSagas() {
  yield all([]);
}
