/*
 * Checks what survives the way through storage: first the conversions of `ZeltoStorage`, then the
 * counts, flags and records that `UserStorage` builds on them. Storage is emptied before each
 * test, so every first read shows the answer for a key never written.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { UserStorage } from '@/core/storage/UserStorage';
import { ZeltoStorage } from '@/core/storage/ZeltoStorage';

beforeEach(() => AsyncStorage.clear());

// Numbers and objects come back as text, and the text 'true' as a boolean. The readers in
// `UserStorage` rely on this.
test.each([
  ['a text', 'a text'],
  ['true', true],
  [false, false],
  [3, '3'],
  [{ a: [1] }, '{"a":[1]}'],
])('%j comes back as %j', async (written, read) => {
  await ZeltoStorage.setItem('key', written);
  expect(await ZeltoStorage.getItem('key')).toBe(read);
});

// Nothing stored reads as 0 + 1 = 1. Three increments store 1, 2 and 3, so the next read gives 4.
test('the number of connections is always one ahead of what is stored', async () => {
  expect(await UserStorage.getConnectionCount()).toBe(1);
  for (const _ of [1, 2, 3]) await UserStorage.incrementConnectionCount();
  expect(await UserStorage.getConnectionCount()).toBe(4);
});

test('an unanswered question differs from a "no"', async () => {
  expect(await UserStorage.getSignInBiometricsActivated()).toBeUndefined();
  await UserStorage.setSignInBiometricsActivated(false);
  expect(await UserStorage.getSignInBiometricsActivated()).toBe(false);
});

test('records and lists', async () => {
  expect([await UserStorage.getScaSigninAction(), await UserStorage.getSurvicateDisplayedSurveys()]).toEqual([
    null,
    [],
  ]);
  // No second argument, so the record is stored as not yet validated.
  await UserStorage.storeScaSigninAction('42');
  await UserStorage.storeScaDeviceInfo({ deviceName: 'Phone' });
  await UserStorage.setSurvicateDisplayedSurveys('first');
  await UserStorage.setSurvicateDisplayedSurveys('second');
  expect(await UserStorage.getScaSigninAction()).toEqual({ actionId: '42', isValidated: false });
  expect(await UserStorage.getScaDeviceInfo()).toEqual({ deviceName: 'Phone' });
  expect(await UserStorage.getSurvicateDisplayedSurveys()).toEqual(['first', 'second']);
});
