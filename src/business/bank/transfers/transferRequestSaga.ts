import { all } from 'redux-saga/effects';

export function* transferRequestSaga() {
  yield all([]);
}
