import { all } from 'redux-saga/effects';

export function* aggregationSagas() {
  yield all([]);
}
