/*
 * Ties the three actions of the in-app notification list to the sagas that do their work. The
 * watchers run side by side under one all effect, so an error that escapes from one of them would
 * cancel the others as well.
 */
import { all } from 'redux-saga/effects';
import {
  archiveInAppNotification,
  fetchInAppNotifications,
  loadNextPageInAppNotifications,
} from '@/business/notifications/inAppNotificationsActions';
import { sagaArchiveInAppNotification } from '@/business/notifications/sagas/sagaArchiveInAppNotification';
import { sagaFetchInAppNotifications } from '@/business/notifications/sagas/sagaFetchInAppNotifications';
import { sagaLoadNextPageInAppNotifications } from '@/business/notifications/sagas/sagaLoadNextPageInAppNotifications';
import { watch } from '@/core/sagas/watch';

export function* inAppNotificationSagas() {
  yield all([
    watch(fetchInAppNotifications.type, sagaFetchInAppNotifications),
    watch(loadNextPageInAppNotifications.type, sagaLoadNextPageInAppNotifications),
    watch(archiveInAppNotification.type, sagaArchiveInAppNotification),
  ]);
}
