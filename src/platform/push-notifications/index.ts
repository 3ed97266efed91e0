import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';
import { storage } from '@/platform/storage';
import type { PushNotification, PushNotifications } from './pushNotificationsTypes';

const SILENT = {
  shouldShowBanner: false,
  shouldShowList: false,
  shouldPlaySound: false,
  shouldSetBadge: false,
};

/** Which one started the application last. */
const LAUNCH_KEY = 'LAUNCH_NOTIFICATION';

/** An opened notification, in the shape that its platform gives it. */
function convert({ notification }: Notifications.NotificationResponse): PushNotification {
  const { content, trigger } = notification.request;
  if (Platform.OS !== 'ios') return { data: content.data };
  const payload = trigger && 'payload' in trigger ? trigger.payload : undefined;
  const { aps, ...data } = payload ?? {};
  return { data: { ...data, userInteraction: 1 }, alert: (aps as { alert?: unknown } | undefined)?.alert };
}

export const pushNotifications: PushNotifications = {
  async setup() {
    // Without a yes the phone shows nothing, but the user may still allow it later: it is registered all the same.
    await Notifications.requestPermissionsAsync().catch(() => {});
    return (await Notifications.getDevicePushTokenAsync()).data;
  },

  followOpened(onOpened) {
    Notifications.setNotificationHandler({ handleNotification: async () => SILENT });
    const subscription = Notifications.addNotificationResponseReceivedListener((response) =>
      onOpened(convert(response)),
    );
    return () => subscription.remove();
  },

  async getLaunchNotification() {
    const response = Notifications.getLastNotificationResponse();
    if (!response) return undefined;
    // Android hands it over again each time it brings back an application that it had ended meanwhile.
    const { date, request } = response.notification;
    const press = `${request.identifier} ${date}`;
    if ((await storage.read(LAUNCH_KEY)) === press) return undefined;
    await storage.write(LAUNCH_KEY, press);
    return convert(response);
  },
};
