/*
 * Runs the actions of strong authentication through a started application and a sandbox back end,
 * from enrolment to approval, refusal, expiry and biometric checks. One application serves all
 * tests, so each begins with a reset sandbox and an empty phone. A second phone is played by
 * swapping stored memory and credentials, not by starting another application. The helpers build
 * on one another: enrolling starts with a sign-in, which reads the serial number first.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import * as LocalAuthentication from 'expo-local-authentication';
import { Platform } from 'react-native';
import {
  callApproveMessage,
  callRejectMessage,
  enrollmentSignin,
  fetchDeviceSerialNumber,
  fetchMessages,
  fetchRegistrationCode,
  getScaAction,
  registerDevice,
} from '@/business/sca/scaActions';
import { clearMessages, getBiometricOtp, getDeviceSerialNumber } from '@/business/sca/scaSdkBridge';
import { selectDeviceName, selectMessages } from '@/business/sca/scaSelectors';
import type { ScaAction } from '@/business/sca/scaTypes';
import { UserApi } from '@/business/user/UserApi';
import { signIn, signOut } from '@/business/user/userActions';
import { selectAuthenticatedUser } from '@/business/user/userSelectors';
import { secureStorage } from '@/platform/secure-storage';
import { storage } from '@/platform/storage';
import { SETTINGS } from '@/settings';
import { collectReports } from '@/testing/collectReports';
import { type Application, startApplication } from '@/testing/startApplication';
import { PASSWORD } from '../../../sandbox/personas';

const PIN = '730164';
const MAIN = 'Téléphone de Sacha';
const OTHER = 'Tablette à Léa';
const CREDENTIALS = 'auth0_credentials';

let app: Application;
let reports: string[];
beforeAll(async () => {
  app = await startApplication();
});
afterAll(() => app.stop());
beforeEach(async () => {
  // Also undoes jest.replaceProperty, so a platform or a vendor host set by one test doesn't leak
  // into the next.
  jest.restoreAllMocks();
  reports = collectReports();
  await app.sandbox.reset();
  await takePhone([], '');
});
// Holds for each test here: a report that contains 730164 fails it, even if its own checks passed.
afterEach(() => {
  expect(reports.filter((report) => report.includes(PIN))).toEqual([]);
});

type Memory = Parameters<typeof AsyncStorage.multiSet>[0];

/** Puts one phone aside and takes up another, with what it remembers. */
async function takePhone(memory: Memory, credentials: string) {
  app.store.dispatch(signOut());
  const former = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
  const formerCredentials = (await secureStorage.read(CREDENTIALS)) ?? '';
  await AsyncStorage.clear();
  await AsyncStorage.multiSet(memory);
  await secureStorage.write(CREDENTIALS, credentials);
  // A tuple in the order of the parameters, so that takePhone(...main) takes the former phone up
  // again.
  return [former as Memory, formerCredentials] as const;
}

async function signInOn(deviceName: string) {
  const deviceSerialNumber = await app.run<string>(fetchDeviceSerialNumber());
  await app.run(
    signIn({ username: 'sacha@mail.example', password: PASSWORD, deviceName, deviceSerialNumber }),
  );
  return selectAuthenticatedUser(app.getState())!;
}

/**
 * Leaves MAIN signed in as the main phone. The order matters: the code is asked for by a signed-in
 * user, registering needs that code, and the last step reads the user anew.
 */
async function enrol() {
  await signInOn(MAIN);
  const registrationCode = await app.run<string>(fetchRegistrationCode({ deviceName: MAIN }));
  await app.run(registerDevice({ registrationCode, pinCode: PIN }));
  await app.run(enrollmentSignin({ deviceName: MAIN }));
}

async function readMessage() {
  await app.run(fetchMessages());
  return selectMessages(app.getState())[0];
}

const askForPayment = () => app.sandbox.act('pay-online', { userId: 'user-sacha' });

test.each([
  ['fails', { status: 500 }],
  ['still comes from the time before', { replyDelay: 1000, once: true }],
])('a phone is enrolled although the list of phones %s', async (_case, failure) => {
  await app.sandbox.fail({ path: '/sca/devices', ...failure });
  await enrol();
  // Longer than the 1000 ms delay, so the late reply has had its chance to overwrite the newer
  // list.
  await new Promise((resolve) => setTimeout(resolve, 1500));
  // A lasting 500 leaves no name to show, yet enrol() has resolved; the delayed case must end with
  // the list loaded after registering.
  expect(selectDeviceName(app.getState())).toBe('once' in failure ? MAIN : undefined);
});

test('a phone is enrolled although its storage is full', async () => {
  // The stand-in for the vendor's kit keeps its number there, too.
  await app.run(fetchDeviceSerialNumber());
  // Enrolment gets through since registering writes the biometrics setting only where it was on,
  // and this fresh phone has none.
  jest.spyOn(storage, 'write').mockRejectedValue(new Error('full'));
  await enrol();
  expect(selectDeviceName(app.getState())).toBe(MAIN);
});

test('a phone is enrolled, and another one signs in with its approval', async () => {
  await enrol();
  expect(selectDeviceName(app.getState())).toBe(MAIN);
  expect(selectAuthenticatedUser(app.getState())).toMatchObject({
    isEnrolled: true,
    isMainDevice: true,
    hasCompletedSCA: true,
  });

  // The main phone's memory is kept for later; what follows runs on an empty second phone.
  const main = await takePhone([], '');
  const { actionId, ...waiting } = await signInOn(OTHER);
  expect(waiting).toMatchObject({ isEnrolled: true, isMainDevice: false, hasCompletedSCA: false });
  expect(await app.run(getScaAction({ actionId: actionId! }))).toEqual({
    status: 'PENDING',
    mainDeviceName: MAIN,
  });

  const other = await takePhone(...main);
  await signInOn(MAIN);
  const message = await readMessage();
  expect(message).toMatchObject({ type: 'login', signDataConverted: { deviceName: OTHER } });
  await app.run(callApproveMessage({ message, pin: PIN }));
  expect(await readMessage()).toBeUndefined();

  await takePhone(...other);
  const deviceSerialNumber = await app.run<string>(fetchDeviceSerialNumber());
  // The actionId ties this reading to the approval just given. The later sign-in gets none, as the
  // tablet needs no new approval by then.
  const approved = await UserApi.getUser({ deviceName: OTHER, deviceSerialNumber, actionId });
  expect(approved).toMatchObject({ hasCompletedSCA: true, isMainDevice: false });
  const next = await signInOn(OTHER);
  expect(next.hasCompletedSCA).toBe(true);
  expect(next.actionId).toBeUndefined();
});

test('a wrong PIN is told from a locked one', async () => {
  await enrol();
  await askForPayment();
  const message = await readMessage();
  expect(message).toMatchObject({ type: 'onlinePayment', signDataConverted: { amount: '49.9' } });
  const tryPin = (pin: string) => app.run(callApproveMessage({ message, pin }));
  // Two wrong tries fail alike and the third locks, after which even the right PIN is turned down
  // until the unlock. The same message can still be answered then.
  await expect(tryPin('000001')).rejects.toThrow('Verification failed');
  await expect(tryPin('000002')).rejects.toThrow('Verification failed');
  const locked = 'Account locked due to too many failed attempts.';
  await expect(tryPin('000003')).rejects.toThrow(locked);
  await expect(tryPin(PIN)).rejects.toThrow(locked);
  await app.sandbox.act('unlock-pin', { userId: 'user-sacha' });
  await tryPin(PIN);
});

test('a refusal and an expiry reach the phone that waits', async () => {
  await enrol();
  const statusOf = async (actionId: string) => {
    const { status } = await app.run<ScaAction>(getScaAction({ actionId }));
    return status;
  };
  const openAction = async () => {
    await askForPayment();
    // Takes the first entry as the action just opened, which must hold on the second call too,
    // when a refused one came before.
    const [{ id }] = await app.sandbox.state('approvals');
    return id as string;
  };

  const refused = await openAction();
  await app.run(callRejectMessage({ message: await readMessage(), pin: PIN }));
  expect(await statusOf(refused)).toBe('REFUSED');

  const expired = await openAction();
  // Read before the expiry, since afterwards the fetch no longer gives it.
  const message = await readMessage();
  await app.sandbox.act('expire', { id: expired });
  expect(await statusOf(expired)).toBe('EXPIRED');
  await expect(app.run(callApproveMessage({ message, pin: PIN }))).rejects.toThrow('Timeframe exceeded');
  expect(await readMessage()).toBeUndefined();
});

test.each(['ios', 'android'] as const)('a biometric check answers in place of the PIN on %s', async (os) => {
  const prompt = jest.spyOn(LocalAuthentication, 'authenticateAsync');
  await enrol();
  await askForPayment();
  const message = await readMessage();
  // Only now: the time limit of a request on Android outlives the tests.
  jest.replaceProperty(Platform, 'OS', os);

  // A dismissed prompt has to reject, or the caller would go on without a code.
  prompt.mockResolvedValue({ success: false, error: 'user_cancel' });
  await expect(getBiometricOtp('Valider ?')).rejects.toThrow(/cancel/);
  prompt.mockResolvedValue({ success: true });
  const otp = await getBiometricOtp('Valider ?');
  await app.run(callApproveMessage({ message, otp }));
  // One check serves one answer: the same message and code are turned down the second time.
  await expect(app.run(callApproveMessage({ message, otp }))).rejects.toThrow();
});

test('a new phone gets one number, however many ask for it; without the vendor there is none', async () => {
  const numbers = await Promise.all([getDeviceSerialNumber(), getDeviceSerialNumber()]);
  expect(numbers).toEqual([numbers[0], await app.run(fetchDeviceSerialNumber())]);
  // The bridge call fails without a host, and the saga turns that into null, which lets a sign-in
  // go on without a number.
  jest.replaceProperty(SETTINGS, 'VENDORS_HOST', undefined);
  expect(await app.run(fetchDeviceSerialNumber())).toBeNull();
  // Passes by resolving: clearing must not reject even with no vendor host.
  await clearMessages();
});
