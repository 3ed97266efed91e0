/*
 * Checks the bridge to the vendor's kit without a running application: how the raw message list is
 * converted, and how long calls wait for a kit that doesn't answer. The first part is pure
 * conversion; the second replaces kit methods with promises that never settle and moves a fake
 * clock.
 */
import {
  approveMessage,
  callRegister,
  convertMessagesJsonToObject,
  getBiometricOtp,
  getDeviceSerialNumber,
  rejectMessage,
} from '@/business/sca/scaSdkBridge';
import { scaSdk } from '@/platform/sca-sdk';

test('messages are read in reverse order, and one that cannot be read stays as it came', () => {
  const plain = { messageId: '1', timestamp: 1 };
  const unreadable = { messageId: '2', timestamp: 2, signData: '{"type":' };
  const typed = { messageId: '3', timestamp: 3, signData: '{"type":"login","deviceName":"Tablette"}' };
  // Without a type of its own a message counts as an online payment, while signDataConverted stays
  // without one.
  const untyped = { messageId: '4', timestamp: 4, signData: '{"amount":"12.5"}' };
  expect(convertMessagesJsonToObject(JSON.stringify([plain, unreadable, typed, untyped]))).toEqual([
    { ...untyped, type: 'onlinePayment', signDataConverted: { amount: '12.5' } },
    { ...typed, type: 'login', signDataConverted: { type: 'login', deviceName: 'Tablette' } },
    unreadable,
    plain,
  ]);
});

const MESSAGE = { messageId: '1', timestamp: 1 };

test.each<[keyof typeof scaSdk, () => Promise<unknown>, string]>([
  ['approveMessage', () => approveMessage(MESSAGE, '730164'), 'failed'],
  ['rejectMessage', () => rejectMessage(MESSAGE, '730164'), 'failed'],
  ['createIssuer', () => callRegister('123456789', '730164'), 'failed'],
  ['getDeviceSerialNumber', getDeviceSerialNumber, 'failed'],
  ['getBiometricOtp', () => getBiometricOtp('Valider ?'), 'waiting'],
])('a kit that never answers: half a minute after %s', async (method, ask, outcome) => {
  jest.useFakeTimers();
  jest.spyOn(scaSdk, method).mockReturnValue(new Promise<never>(() => {}));
  let state = 'waiting';
  ask().catch(() => {
    state = 'failed';
  });
  // 29 s and then 31 s lie on either side of the 30 s limit. The biometric prompt has no limit, so
  // it still waits.
  await jest.advanceTimersByTimeAsync(29_000);
  expect(state).toBe('waiting');
  await jest.advanceTimersByTimeAsync(2000);
  expect(state).toBe(outcome);
});
