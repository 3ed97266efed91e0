/*
 * Checks which enrolments count as biometrics on each system, and that the prompt insists on a
 * strong one. The calls of `expo-local-authentication` are mocked, so no phone is needed.
 */
import * as LocalAuthentication from 'expo-local-authentication';
import { Platform } from 'react-native';
import { askForBiometrics, hasBiometrics } from '@/platform/biometrics';

const { SECRET, BIOMETRIC_WEAK, BIOMETRIC_STRONG } = LocalAuthentication.SecurityLevel;

// Also puts `Platform.OS` back, which would otherwise leak into the next case.
afterEach(() => jest.restoreAllMocks());

test.each([
  ['android', 'a fingerprint', true, BIOMETRIC_STRONG],
  ['android', 'a face seen by a plain camera', false, BIOMETRIC_WEAK],
  ['ios', 'a face that is locked for a moment', true, SECRET],
] as const)('on %s, %s counts: %s', async (os, _what, counts, level) => {
  jest.replaceProperty(Platform, 'OS', os);
  // Enrolled in each row, so on Android the level alone must decide; iOS counts even with
  // `SECRET`.
  jest.spyOn(LocalAuthentication, 'isEnrolledAsync').mockResolvedValue(true);
  jest.spyOn(LocalAuthentication, 'getEnrolledLevelAsync').mockResolvedValue(level);
  expect(await hasBiometrics()).toBe(counts);
});

test('a face seen by a plain camera opens nothing', async () => {
  // A call that names no level is taken as 'weak' and succeeds, so the test fails if
  // `askForBiometrics` stops asking for 'strong'.
  jest
    .spyOn(LocalAuthentication, 'authenticateAsync')
    .mockImplementation(async ({ biometricsSecurityLevel = 'weak' } = {}) =>
      biometricsSecurityLevel === 'weak' ? { success: true } : { success: false, error: 'not_available' },
    );
  await expect(askForBiometrics('Valider ?')).rejects.toThrow('not_available');
});
