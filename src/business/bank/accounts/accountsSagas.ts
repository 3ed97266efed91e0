import { all } from 'redux-saga/effects';

export function* accountsSagas() {
  yield all([]);
}
