/*
 * Draws the notifications as one block for each day and gives every block the same press handler.
 */
import { View } from 'react-native';
import { useOpenNotification } from '@/business/notifications/hooks/useOpenNotification';
import type { InAppNotification } from '@/business/notifications/inAppNotificationsTypes';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { NotificationsDay } from './NotificationsDay';

type InAppNotificationsListProps = {
  /** By day, as "YYYYMMDD". */
  notifications: Record<string, InAppNotification[]>;
};

/** What happened, newest day first. */
export function InAppNotificationsList({ notifications }: InAppNotificationsListProps) {
  // NotificationsDay compares this handler by identity, so a new function would draw every day
  // again.
  const openNotification = useOpenNotification();
  // With year, month and day at fixed widths, the order of the text is that of time: "20240131"
  // comes before "20240201". Reversed, the newest day leads. The keys are a fresh array, so
  // sorting in place leaves the prop alone.
  const days = Object.keys(notifications).sort().reverse();
  return (
    <View style={{ gap: scaleUsingWidth(24) }}>
      {days.map((day) => (
        <NotificationsDay key={day} day={day} notifications={notifications[day]} onPress={openNotification} />
      ))}
    </View>
  );
}
