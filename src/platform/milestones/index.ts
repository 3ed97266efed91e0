/*
 * Passes events and the user's id to Firebase Analytics, whose package is loaded only if the
 * setting is the text 'true'.
 */
import { SETTINGS } from '@/settings';

type Firebase = typeof import('@react-native-firebase/analytics');

const firebase = (): Firebase | undefined =>
  SETTINGS.ENABLE_FIREBASE === 'true' ? require('@react-native-firebase/analytics') : undefined;

/** The short list of funnel milestones, told to Firebase Analytics. */
export const milestones = {
  async logEvent(name: string, parameters: Record<string, string>) {
    const client = firebase();
    // Without a client the optional call skips its arguments too, so `client.getAnalytics()` is
    // not evaluated.
    await client?.logEvent(client.getAnalytics(), name, parameters);
  },
  async setUserId(id: string) {
    const client = firebase();
    await client?.setUserId(client.getAnalytics(), id);
  },
};
