import { all } from 'redux-saga/effects';

export function* exportTransactionsSaga() {
  yield all([]);
}
