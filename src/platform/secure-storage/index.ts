import * as SecureStore from 'expo-secure-store';

/** Secret texts, kept in the phone's own safe. They outlive sign-out and restart. */
export const secureStorage = {
  read: (key: string): Promise<string | null> => SecureStore.getItemAsync(key),
  write: (key: string, value: string): Promise<void> => SecureStore.setItemAsync(key, value),
};
