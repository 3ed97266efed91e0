import { defineState } from '../../world';

/** How the bank asks the main phone to approve an operation. */
export const requestHabits = defineState('requestHabits', () => ({
  /** Milliseconds until a request reaches the phone. */
  delay: 0,
  /** "MENARD H." for "Hélène Ménard". */
  hasShortNames: false,
}));

export function shorten(name: string): string {
  const words = name.normalize('NFD').replace(/\p{M}/gu, '').toUpperCase().split(' ');
  return `${words.at(-1)} ${words[0][0]}.`;
}
