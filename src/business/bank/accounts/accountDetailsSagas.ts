import { all } from 'redux-saga/effects';

export function* accountDetailsSagas() {
  yield all([]);
}
