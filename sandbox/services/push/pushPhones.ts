import { PassThrough } from 'node:stream';
import { oneOf } from '../../checks';
import { refuse } from '../../refuse';
import { defineState } from '../../world';

/** A push notification, with what a phone hands to the application that it opens. */
export interface Push {
  redirectionId?: string;
  params?: Record<string, unknown>;
  /** JSON text of the strong-authentication vendor. */
  message?: string;
}

/** A profile of a browser that plays a phone. */
interface PushPhone {
  token: string;
  /** The user who sent the token to the back end last. */
  sentBy?: string;
  /** What starts the application the next time. */
  launch?: Push;
}

export const pushPhones = defineState('pushPhones', (): PushPhone[] => []);

export function findPushPhone(token: string): PushPhone {
  const known = pushPhones().find((phone) => phone.token === token);
  if (known) return known;
  const phone = { token };
  pushPhones().push(phone);
  return phone;
}

export const REGISTRATIONS = ['granted', 'refused', 'silent'] as const;
export const checkRegistration = oneOf(...REGISTRATIONS);
/** How the push service answers a phone that registers. */
export const registration = defineState(
  'pushRegistration',
  (): { answer: (typeof REGISTRATIONS)[number] } => ({
    answer: 'granted',
  }),
);

/** The pages that run now, by the token of their phone. No part of the world: a reset doesn't close them. */
const pages = new Map<PassThrough, string>();

/** The notifications that are opened on a phone from now on, for its browser to read as they come. */
export function followOpenedPushes(token: string): PassThrough {
  findPushPhone(token);
  const page = new PassThrough();
  pages.set(page, token);
  page.once('close', () => pages.delete(page));
  // Otherwise the reply would begin with the first notification only.
  page.write(':\n\n');
  return page;
}

export const isRunning = (token: string): boolean => [...pages.values()].includes(token);

export function openPush(token: string, push: Push): void {
  if (!isRunning(token)) refuse(409, 'application_not_running', token);
  for (const [page, owner] of pages) if (owner === token) page.write(`data: ${JSON.stringify(push)}\n\n`);
}
