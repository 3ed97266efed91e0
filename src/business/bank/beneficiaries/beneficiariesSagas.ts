import { all } from 'redux-saga/effects';

export function* beneficiariesSagas() {
  yield all([]);
}
