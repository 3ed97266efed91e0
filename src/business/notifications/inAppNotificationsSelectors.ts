import { createSelector } from '@reduxjs/toolkit';
import type {
  InAppNotification,
  InAppNotificationsState,
} from '@/business/notifications/inAppNotificationsTypes';
import { dayjs } from '@/core/format/frenchDates';

type State = { inAppNotifications: InAppNotificationsState };

const DAY = 'YYYYMMDD';

export const selectInAppNotificationsNextPageToken = (state: State) => state.inAppNotifications.nextPageToken;

/** By the day on this phone, as "YYYYMMDD". A notification whose date can't be read joins the one before it. */
export const selectInAppNotificationsListGroupedByDate = createSelector(
  [(state: State) => state.inAppNotifications.data],
  (notifications) => {
    const days: Record<string, InAppNotification[]> = {};
    let day = dayjs().format(DAY);
    for (const notification of notifications) {
      // Some engines read three digits of a second's fraction at most.
      const date = new Date(String(notification.publishedAt).replace(/(\.\d{3})\d+/, '$1'));
      if (!Number.isNaN(date.getTime())) day = dayjs(date).format(DAY);
      days[day] ??= [];
      days[day].push(notification);
    }
    return days;
  },
);
