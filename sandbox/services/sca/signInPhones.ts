import { defineState } from '../../world';

/** The phone that each user signed in on last, by the user's id. */
export const signInPhones = defineState(
  'signInPhones',
  (): Record<string, { serial: string; deviceName: string }> => ({}),
);
