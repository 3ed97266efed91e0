/*
 * Runs the steps that follow a sign-in, one after the other: it passes on the company id, counts
 * the connection, restores the dismissed cards, marks the sign-in as successful and then loads the
 * tabs. The company is read from the store once at the start, so it must have been put there
 * before.
 */
import { all, call, put, select } from 'redux-saga/effects';
import { EnumReadyStatus } from '@/business/bank/accounts/accountsConstants';
import { fetchProviders } from '@/business/bank/accounts/aggregationActions';
import { selectCorporate } from '@/business/corporate/corporateSelectors';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { setDocumentsReady } from '@/business/invoice/documentSlice';
import { sagaLoadDocumentsData } from '@/business/invoice/sagas/sagaLoadDocumentsData';
import {
  LOCAL_NOTIFICATIONS_STORAGE_KEYS,
  type LocalNotificationKey,
  LocalNotificationsStorage,
} from '@/business/notifications/LocalNotificationsStorage';
import { sagaLoadAccountsData } from '@/business/user/sagas/sagaLoadAccountsData';
import { setSignInSuccess, updateLocalNotification } from '@/business/user/userSlice';
import { attempt } from '@/core/sagas/attempt';
import { UserStorage } from '@/core/storage/UserStorage';
import { milestones } from '@/platform/milestones';

function* fetchAndUpdateLocalNotification(key: LocalNotificationKey) {
  const deleted: boolean = yield call(LocalNotificationsStorage.hasDeleted, key);
  yield put(updateLocalNotification({ key, deleted }));
}

/** Brings back which cards of the home page the user dismissed. */
function* sagaUpdateLocalNotifications() {
  // The keys are read in parallel, and the saga ends when the last one is in the store.
  yield all(LOCAL_NOTIFICATIONS_STORAGE_KEYS.map((key) => call(fetchAndUpdateLocalNotification, key)));
}

function* loadTabs(corporate: Corporate | null) {
  yield call(sagaLoadAccountsData);
  // Without a siren no documents are loaded, so their status is set to ready here. A missing
  // company takes this way too.
  if (corporate?.siren) {
    yield call(sagaLoadDocumentsData);
  } else {
    yield put(fetchProviders());
    yield put(setDocumentsReady(EnumReadyStatus.READY));
  }
}

/** Once the user is let in: loads what the tabs show first. */
export function* sagaSignInSuccess() {
  const corporate: Corporate | null = yield select(selectCorporate);
  if (corporate?.id) yield call(attempt, call(milestones.setUserId, corporate.id));
  yield call(attempt, call(UserStorage.incrementConnectionCount));
  yield call(attempt, call(sagaUpdateLocalNotifications));
  // Set after the dismissed cards are known and before the tabs load, so a slow tab doesn't hold
  // it back.
  yield put(setSignInSuccess());
  yield call(loadTabs, corporate);
}
