import type { TdaeState } from '@/business/tdae/tdaeTypes';
import { secureStorage } from '@/platform/secure-storage';

const KEY = 'tdae_memories';

/** What the phone remembers of the declarations. It outlives sign-out and restart, but not another user's sign-in. */
export const TdaeMemoryStorage = {
  read: async (): Promise<TdaeState['memories']> => JSON.parse((await secureStorage.read(KEY)) || '{}'),
  write: (memories: TdaeState['memories']) => secureStorage.write(KEY, JSON.stringify(memories)),
  forget: () => secureStorage.write(KEY, ''),
};
