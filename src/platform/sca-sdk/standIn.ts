/*
 * Answers the calls of the authentication kit by posting JSON to the sandbox under this
 * installation's serial number. `send` carries them all and turns a failed transport or a status
 * from 400 up into a plain Error. `getNewMessages` replaces the list in memory and `getMessages`
 * only hands that list out, so the fetch has to come first; before it the answer is "[]".
 */
import axios from 'axios';
import { askForBiometrics } from '@/platform/biometrics';
import { storage } from '@/platform/storage';
import { SETTINGS } from '@/settings';
import type { ScaSdk } from './scaSdkTypes';

const SERIAL_NUMBER = 'SCA_STAND_IN_SERIAL_NUMBER';
const TIME_LIMIT = 30_000;

let fetched: unknown[] = [];

function vendor(): string {
  if (!SETTINGS.VENDORS_HOST) throw new Error('this build has no strong authentication');
  return `${SETTINGS.VENDORS_HOST}/sca`;
}

async function send(path: string, body: object) {
  // Every status is let through, so that an error reply reaches the check below, which takes the
  // vendor's message from its body.
  const options = { timeout: TIME_LIMIT, validateStatus: () => true };
  const reply = await axios.post(vendor() + path, body, options).catch((error) => {
    // The transport's own error holds what was sent, PIN included.
    throw new Error(error.message);
  });
  if (reply.status >= 400) throw new Error(reply.data?.error?.message ?? 'the vendor gave no answer');
  return reply.data;
}

async function readSerialNumber(): Promise<string> {
  // Called only for its throw: without a host no number is made or stored.
  vendor();
  const known = await storage.read(SERIAL_NUMBER);
  if (known) return known;
  // Twelve digits joined as text, so that a leading zero stays.
  const made = Array.from({ length: 12 }, () => Math.floor(Math.random() * 10)).join('');
  await storage.write(SERIAL_NUMBER, made);
  return made;
}

let reading: Promise<string> | undefined;

/** One reading at a time, or two callers on a new phone would make two numbers. */
function getDeviceSerialNumber(): Promise<string> {
  // Cleared on failure too, so that the next call can try again; after a success it finds the
  // stored number.
  reading ??= readSerialNumber().finally(() => {
    reading = undefined;
  });
  return reading;
}

const answer = (verdict: 'approve' | 'reject') => async (message: string, pin?: string, otp?: string) => {
  // Takes the whole message or its bare id: {"messageId":"a/b"} gives a/b, which goes into the
  // path as a%2Fb.
  const id = message.startsWith('{') ? JSON.parse(message).messageId : message;
  const serial = await getDeviceSerialNumber();
  const { result } = await send(`/messages/${encodeURIComponent(id)}/${verdict}`, { serial, pin, otp });
  return result;
};

/** Plays the vendor's kit against the sandbox. Its phone is this installation, or this profile of the browser. */
export const standIn: ScaSdk = {
  async getNewMessages() {
    const { messages } = await send('/messages', { serial: await getDeviceSerialNumber() });
    fetched = messages;
  },
  getMessages: async () => JSON.stringify(fetched),
  approveMessage: answer('approve'),
  rejectMessage: answer('reject'),
  createIssuer: async (code, pin) => send('/phones', { code, pin, serial: await getDeviceSerialNumber() }),
  getDeviceSerialNumber,
  async getBiometricOtp(prompt) {
    // Without a host this throws before the user is asked for a finger or a face.
    vendor();
    await askForBiometrics(prompt);
    return (await send('/one-time-codes', { serial: await getDeviceSerialNumber() })).otp;
  },
  enrollPushNotification: async (token) =>
    send('/push-tokens', { token, serial: await getDeviceSerialNumber() }),
  async clearMessages() {
    fetched = [];
  },
};
