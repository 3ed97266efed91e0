import { all } from 'redux-saga/effects';

export function* inAppNotificationSagas() {
  yield all([]);
}
