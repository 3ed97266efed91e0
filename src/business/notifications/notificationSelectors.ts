/*
 * Reads the opened push notification, or just its `isOpened` flag, from the store's `notification`
 * slice.
 */
import type { NotificationState } from '@/business/notifications/notificationSlice';

type State = { notification: NotificationState };

export const selectNotification = (state: State) => state.notification;
export const selectNotificationIsOpened = (state: State) => state.notification.isOpened;
