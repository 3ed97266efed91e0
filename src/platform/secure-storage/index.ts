import * as SecureStore from 'expo-secure-store';

/**
 * No backup takes these entries to another phone. What earlier versions wrote lies in the package's own service, as an
 * entry keeps the protection that it was made with.
 */
const OWN = {
  keychainService: 'this-device',
  keychainAccessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY,
};

/** Secret texts, kept in the phone's own safe. They outlive sign-out and restart. */
export const secureStorage = {
  async read(key: string): Promise<string | null> {
    const find = (options?: SecureStore.SecureStoreOptions) => SecureStore.getItemAsync(key, options);
    // The last look is for a write that has moved the entry meanwhile.
    return (await find(OWN)) ?? (await find()) ?? find(OWN);
  },
  async write(key: string, value: string): Promise<void> {
    await SecureStore.setItemAsync(key, value, OWN);
    // Only now, so that every request finds one of the two. If it fails, the next write tries again.
    await SecureStore.deleteItemAsync(key).catch(() => {});
  },
};
