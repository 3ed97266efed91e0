import { all } from 'redux-saga/effects';

export function* transactionsSagas() {
  yield all([]);
}
