import { all } from 'redux-saga/effects';

export function* corporateSagas() {
  yield all([]);
}
