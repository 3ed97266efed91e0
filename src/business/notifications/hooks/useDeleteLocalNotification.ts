import { useDispatch } from 'react-redux';
import type { LocalNotificationKey } from '@/business/notifications/LocalNotificationsStorage';
import { updateLocalNotification } from '@/business/user/userSlice';

/** Gives the function that dismisses a card on this phone for good. */
export function useDeleteLocalNotification() {
  const dispatch = useDispatch();
  return {
    deleteLocalNotification: (key: LocalNotificationKey) =>
      void dispatch(updateLocalNotification({ key, deleted: true })),
  };
}
