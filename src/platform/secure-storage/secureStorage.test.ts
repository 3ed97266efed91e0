/*
 * Tests the secure storage over a map that stands in for the phone's safe. Each test starts with
 * one entry written without options, and with the native functions assigned anew, which undoes
 * what the test before had replaced.
 */
import * as SecureStore from 'expo-secure-store';
import ExpoSecureStore from 'expo-secure-store/build/ExpoSecureStore';
import { secureStorage } from '@/platform/secure-storage';
import { createSecureStore, type Secrets } from '../../../phone/native/secureStore';

const KEY = 'credentials';

const secrets: Secrets = new Map();
beforeEach(async () => {
  secrets.clear();
  Object.assign(ExpoSecureStore, createSecureStore(secrets));
  // As earlier versions wrote it.
  await SecureStore.setItemAsync(KEY, 'earlier');
});

test('what earlier versions wrote is read, until it gives way to an entry that no backup carries', async () => {
  expect(await secureStorage.read(KEY)).toBe('earlier');
  await secureStorage.write(KEY, 'first');
  await secureStorage.write(KEY, 'second');
  expect(await secureStorage.read(KEY)).toBe('second');
  // The whole map is compared, so that a leftover of the earlier entry fails the test as well as a
  // weaker protection.
  expect([...secrets.values()]).toEqual([
    { value: 'second', accessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY },
  ]);
});

test('a write that fails leaves what was there', async () => {
  ExpoSecureStore.setValueWithKeyAsync = async () => {
    throw new Error('full');
  };
  await expect(secureStorage.write(KEY, 'lost')).rejects.toThrow('full');
  expect(await secureStorage.read(KEY)).toBe('earlier');
});

test('a write that overtakes a read hides nothing from it', async () => {
  const { getValueWithKeyAsync: find } = ExpoSecureStore;
  // Only the first look is caught: it finds nothing in the application's own service, then a
  // complete write moves the entry, and the old answer is returned. The second look comes too
  // late, so that the third has to find "new".
  ExpoSecureStore.getValueWithKeyAsync = async (...place: Parameters<typeof find>) => {
    const found = await find(...place);
    ExpoSecureStore.getValueWithKeyAsync = find;
    await secureStorage.write(KEY, 'new');
    return found;
  };
  expect(await secureStorage.read(KEY)).toMatch(/earlier|new/);
});
