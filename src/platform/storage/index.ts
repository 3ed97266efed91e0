import AsyncStorage from '@react-native-async-storage/async-storage';

/** Texts under text keys that outlive the application. Nothing secret belongs here. */
export const storage = {
  read: (key: string): Promise<string | null> => AsyncStorage.getItem(key),
  write: (key: string, value: string): Promise<void> => AsyncStorage.setItem(key, value),
  remove: (key: string): Promise<void> => AsyncStorage.removeItem(key),
};
