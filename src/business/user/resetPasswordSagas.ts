import { all } from 'redux-saga/effects';

export function* resetPasswordSagas() {
  yield all([]);
}
