import { all } from 'redux-saga/effects';

export function* mandatesSagas() {
  yield all([]);
}
