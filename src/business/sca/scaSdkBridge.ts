import { Platform } from 'react-native';
import { MDMessageType } from '@/business/sca/scaConstants';
import type { ScaMessage } from '@/business/sca/scaTypes';
import { scaSdk } from '@/platform/sca-sdk';

/** Milliseconds, as for calls to the back end. */
const TIME_LIMIT = 30_000;

/** The vendor's kit may never answer, and whoever waits for it lets nobody leave before. */
const withinLimit = <Result>(answer: Promise<Result>) =>
  new Promise<Result>((resolve, reject) => {
    const fail = () => reject(new Error('the kit for strong authentication gave no answer'));
    const timer = setTimeout(fail, TIME_LIMIT);
    answer.then(resolve, reject).finally(() => clearTimeout(timer));
  });

/** A message whose details can't be read stays as it came. */
function convertMessage(message: ScaMessage): ScaMessage {
  if (!message.signData) return message;
  try {
    const signDataConverted = JSON.parse(message.signData);
    return {
      ...message,
      signDataConverted,
      type: signDataConverted.type || MDMessageType.ONLINE_PAYMENT,
    };
  } catch {
    return message;
  }
}

export function convertMessagesJsonToObject(json: string): ScaMessage[] {
  const messages: ScaMessage[] = JSON.parse(json);
  return messages.map(convertMessage).reverse();
}

export async function getNewMessages(): Promise<ScaMessage[]> {
  await scaSdk.getNewMessages();
  return convertMessagesJsonToObject(await scaSdk.getMessages());
}

// The vendor's kit wants the whole message on Android, its id on iOS.
const forSdk = (message: ScaMessage) => (Platform.OS === 'ios' ? message.messageId : JSON.stringify(message));

export const approveMessage = (message: ScaMessage, pin?: string, otp?: string) =>
  withinLimit(scaSdk.approveMessage(forSdk(message), pin, otp));
export const rejectMessage = (message: ScaMessage, pin?: string, otp?: string) =>
  withinLimit(scaSdk.rejectMessage(forSdk(message), pin, otp));
export const callRegister = (registrationCode: string, pin: string) =>
  withinLimit(scaSdk.createIssuer(registrationCode, pin));
export const getDeviceSerialNumber = () => withinLimit(scaSdk.getDeviceSerialNumber());
/** The customer may take their time. */
export const getBiometricOtp = (prompt: string) => scaSdk.getBiometricOtp(prompt);
export const enrollPushNotification = (token: string) => scaSdk.enrollPushNotification(token);
/** Drops this phone's copy of the messages only: what still waits comes back with the next fetch. */
export const clearMessages = () => scaSdk.clearMessages();
