import type { Secrets } from '../native/secureStore';

/** What a phone keeps while the application is closed. */
export const createMemory = () => ({
  storage: new Map<string, string>(),
  secrets: new Map() as Secrets,
  files: new Map<string, string>(),
  /** What the notification says whose press opens the application. */
  pressed: undefined as Record<string, string> | undefined,
});

export type Memory = ReturnType<typeof createMemory>;
