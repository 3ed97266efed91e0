import { useSelector } from 'react-redux';
import type { LocalNotificationKey } from '@/business/notifications/LocalNotificationsStorage';
import { selectHasLocalNotificationBeenDeleted } from '@/business/user/userSelectors';

/** Whether a card was dismissed on this phone; until the phone has told, all were. */
export const useHasDeletedLocalNotification = (key: LocalNotificationKey): boolean =>
  useSelector(selectHasLocalNotificationBeenDeleted(key));
