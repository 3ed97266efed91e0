/*
 * Reads the notifications, already grouped by date, from the store and hands them to the list; it
 * requests nothing itself.
 */
import { useSelector } from 'react-redux';
import { InAppNotificationsList } from '@/business/notifications/components/InAppNotificationsList';
import { selectInAppNotificationsListGroupedByDate } from '@/business/notifications/inAppNotificationsSelectors';

/** What happened lately. */
export function HomeFeed() {
  return <InAppNotificationsList notifications={useSelector(selectInAppNotificationsListGroupedByDate)} />;
}
