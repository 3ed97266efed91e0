/*
 * Passes events, the user's id and user properties to Amplitude. Each method gets the package
 * through `amplitude()`, and `start` has to hand over the key first.
 */
import { SETTINGS } from '@/settings';

type Amplitude = typeof import('@amplitude/analytics-react-native');

const amplitude = (): Amplitude | undefined =>
  SETTINGS.AMPLITUDE_API_KEY ? require('@amplitude/analytics-react-native') : undefined;

/** Product analytics. Without a key nothing is loaded and nothing sent. */
export const analytics = {
  start() {
    amplitude()?.init(SETTINGS.AMPLITUDE_API_KEY as string);
  },
  async setUserId(id: string) {
    amplitude()?.setUserId(id);
  },
  async logEvent(name: string, properties: Record<string, unknown>) {
    // Without a client the whole chain stops at `?.`, so `.promise` is not read from undefined.
    await amplitude()?.track(name, properties).promise;
  },
  async setUserProperties(properties: Record<string, unknown>) {
    const client = amplitude();
    if (!client) return;
    const identify = new client.Identify();
    // Only null and undefined turn into an empty string: `{ age: null, visits: 0 }` sets '' and 0.
    for (const [name, value] of Object.entries(properties)) identify.set(name, (value ?? '') as string);
    await client.identify(identify).promise;
  },
};
