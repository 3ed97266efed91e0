import { inspect } from 'node:util';
import { analytics } from '@/platform/analytics';

/** Silences the console and gathers all that is written there or sent to the analytics, a text for each. */
export function collectReports(): string[] {
  const lines: string[] = [];
  const note = (...args: unknown[]) => void lines.push(inspect(args, { depth: null, showHidden: true }));
  for (const method of ['log', 'info', 'warn', 'error'] as const) {
    jest.spyOn(console, method).mockImplementation(note);
  }
  for (const method of ['logEvent', 'setUserProperties', 'setUserId'] as const) {
    jest.spyOn(analytics, method).mockImplementation(async (...args: unknown[]) => note(...args));
  }
  return lines;
}
