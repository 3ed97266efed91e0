/** What the phone's safe holds: who may read it is fixed when an entry is made, and stays when it is written again. */
export type Secrets = Map<string, { value: string; accessible: number }>;

type Options = { keychainService?: string; keychainAccessible?: number };

const WHEN_UNLOCKED = 5;
const WHEN_UNLOCKED_THIS_DEVICE_ONLY = 6;

/** Each service has entries of its own, also under the same key. */
const place = (key: string, { keychainService = 'app' }: Options) => `${keychainService}:${key}`;

export const createSecureStore = (secrets: Secrets) => ({
  WHEN_UNLOCKED,
  WHEN_UNLOCKED_THIS_DEVICE_ONLY,
  getValueWithKeyAsync: async (key: string, options: Options) =>
    secrets.get(place(key, options))?.value ?? null,
  async setValueWithKeyAsync(value: string, key: string, options: Options) {
    const { keychainAccessible = WHEN_UNLOCKED } = options;
    const { accessible } = secrets.get(place(key, options)) ?? { accessible: keychainAccessible };
    secrets.set(place(key, options), { value, accessible });
  },
  deleteValueWithKeyAsync: async (key: string, options: Options) => void secrets.delete(place(key, options)),
});
