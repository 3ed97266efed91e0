import { all } from 'redux-saga/effects';

export function* scaSaga() {
  yield all([]);
}
