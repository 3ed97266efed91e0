import { Platform } from 'react-native';
import { MDMessageType } from '@/business/sca/scaConstants';
import type { ScaMessage } from '@/business/sca/scaTypes';
import { scaSdk } from '@/platform/sca-sdk';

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
  scaSdk.approveMessage(forSdk(message), pin, otp);
export const rejectMessage = (message: ScaMessage, pin?: string, otp?: string) =>
  scaSdk.rejectMessage(forSdk(message), pin, otp);
export const callRegister = (registrationCode: string, pin: string) =>
  scaSdk.createIssuer(registrationCode, pin);
export const getDeviceSerialNumber = () => scaSdk.getDeviceSerialNumber();
export const getBiometricOtp = (prompt: string) => scaSdk.getBiometricOtp(prompt);
export const enrollPushNotification = (token: string) => scaSdk.enrollPushNotification(token);
/** Drops this phone's copy of the messages only: what still waits comes back with the next fetch. */
export const clearMessages = () => scaSdk.clearMessages();
