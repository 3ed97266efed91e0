import type { Sandbox } from '../sandbox/startSandbox';
import type { User } from './device/createUser';
import type { Memory } from './device/memory';
import type { Phone, Platform } from './device/startPhone';

export type Tools = {
  platform: Platform;
  /** This check's own. */
  sandbox: Sandbox;
  memory: Memory;
  /** Starts the application, anew when it runs already. */
  open: () => { phone: Phone; user: User };
  /** Says what the check is at, for the faults that the phone finds there. */
  at: (place: string) => void;
};

export type Check = { name: string; run: (tools: Tools) => Promise<void>; platforms: Platform[] };

export const checks: Check[] = [];

/**
 * What has to work on phones, written once for Android and iOS. It also fails on whatever would end the application there,
 * and on the faults that the application writes down.
 */
export function onPhones(name: string, run: Check['run'], platforms: Platform[] = ['android', 'ios']): void {
  checks.push({ name, run, platforms });
}
