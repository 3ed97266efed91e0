import { createAction } from '@reduxjs/toolkit';
import type { InAppNotification } from '@/business/notifications/inAppNotificationsTypes';

/** Loads the first page in place of what is held. Resolves in any case. */
export const fetchInAppNotifications = createAction('fetchInAppNotifications');
/** Does nothing at the end of the list. */
export const loadNextPageInAppNotifications = createAction('loadNextPageInAppNotifications');
/** The notification leaves the list at once, whatever the back end answers. */
export const archiveInAppNotification =
  createAction<Pick<InAppNotification, 'id'>>('archiveInAppNotification');
