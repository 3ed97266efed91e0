/*
 * Turns the push notification that the user opened into a redirection in the store. Nothing
 * navigates here: useNotificationRedirection watches the same state and follows it once the user
 * is signed in.
 */
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { selectNotificationIsOpened } from '@/business/notifications/notificationSelectors';
import { type NotificationState, setNotification } from '@/business/notifications/notificationSlice';
import { readPushNotification } from '@/business/notifications/readPushNotification';
import { whenInFront } from '@/core/app-state/whenInFront';
import { logException } from '@/core/errors/logging';
import { pushNotifications } from '@/platform/push-notifications';
import type { PushNotification } from '@/platform/push-notifications/pushNotificationsTypes';

/** Keeps where an opened push notification leads, the one that started the application included. */
export function useHandleNotificationOpened(): void {
  // The store itself, not a selector: getState is called when the launch notification arrives and
  // must see what was kept by then.
  const { dispatch, getState } = useStore<{ notification: NotificationState }>();

  useEffect(() => {
    const keep = (notification: PushNotification) => {
      const redirection = readPushNotification(notification);
      if (redirection) dispatch(setNotification(redirection));
    };
    // Subscribed before the launch notification is asked for, so that one opened while that answer
    // is pending is caught too and wins over it.
    const stop = pushNotifications.followOpened((notification) => whenInFront(() => keep(notification)));
    pushNotifications
      .getLaunchNotification()
      // One that was opened meanwhile is the newer one.
      .then((launch) => launch && !selectNotificationIsOpened(getState()) && keep(launch))
      .catch(logException);
    return stop;
  }, [dispatch, getState]);
}
