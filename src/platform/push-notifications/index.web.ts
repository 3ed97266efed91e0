/*
 * Plays a phone's push service in the browser against the sandbox host. Registration, the launch
 * notification and the stream of opened ones all go under one token, which is made at random once
 * and then kept in storage. `ask` posts that token; opened notifications come over an event stream
 * instead. The token and the launch are held as promises, so that callers share one reading and
 * one request.
 */
import { storage } from '@/platform/storage';
import { SETTINGS } from '@/settings';
import type { PushNotification, PushNotifications } from './pushNotificationsTypes';

// A browser gets the notifications that are composed on the sandbox's page, as an Android phone would.

const TOKEN_KEY = 'PUSH_STAND_IN_TOKEN';

async function readToken(): Promise<string> {
  const known = await storage.read(TOKEN_KEY);
  if (known) return known;
  // The slice drops the leading "0.": 0.5 is "0.i" in base 36 and gives "browser-i".
  const made = `browser-${Math.random().toString(36).slice(2)}`;
  await storage.write(TOKEN_KEY, made);
  return made;
}

let token: Promise<string> | undefined;

/** Read once, or two callers in a new profile would make two tokens. */
function getToken(): Promise<string> {
  token ??= readToken();
  return token;
}

async function ask(path: string) {
  if (!SETTINGS.VENDORS_HOST) throw new Error('this build has no push notifications');
  const reply = await fetch(`${SETTINGS.VENDORS_HOST}/push/${path}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ token: await getToken() }),
  });
  return reply.json();
}

async function askForLaunch(): Promise<PushNotification | undefined> {
  if (!SETTINGS.VENDORS_HOST) return undefined;
  const { notification } = await ask('launches');
  return notification && { data: notification };
}

let launch: ReturnType<typeof askForLaunch> | undefined;

export const pushNotifications: PushNotifications = {
  async setup() {
    const { answer } = await ask('registrations');
    // This promise stays pending for good, so that a caller gets neither a token nor an error and
    // must not hold anything up for it.
    if (answer === 'silent') return new Promise(() => {});
    if (answer !== 'granted') throw new Error('the push service refused this browser');
    return getToken();
  },

  followOpened(onOpened) {
    let source: EventSource | undefined;
    let isOver = !SETTINGS.VENDORS_HOST;
    getToken().then((known) => {
      // The caller may have ended it before the token was read; a stream opened then would have
      // nobody to close it.
      if (isOver) return;
      source = new EventSource(`${SETTINGS.VENDORS_HOST}/push/opened?token=${known}`);
      source.onmessage = ({ data }) => onOpened({ data: JSON.parse(data) });
    });
    return () => {
      isOver = true;
      source?.close();
    };
  },

  // Asked once in each start.
  getLaunchNotification() {
    // The promise is kept, not its result, so that a second caller who comes before the answer
    // sends no second request.
    launch ??= askForLaunch();
    return launch;
  },
};
