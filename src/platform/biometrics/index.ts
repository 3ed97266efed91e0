import * as LocalAuthentication from 'expo-local-authentication';
import { BiometricsRefusal } from './BiometricsRefusal';

/** Whether the phone knows a finger or a face of its owner. */
export const hasBiometrics = (): Promise<boolean> => LocalAuthentication.isEnrolledAsync();

/** Asks for a finger or a face; a no is a `BiometricsRefusal`, and a cancelled prompt says "cancel". */
export async function askForBiometrics(prompt: string): Promise<void> {
  const answer = await LocalAuthentication.authenticateAsync({
    promptMessage: prompt,
    cancelLabel: 'Annuler',
    // The phone's own code is no proof of who holds it.
    disableDeviceFallback: true,
  });
  if (!answer.success) throw new BiometricsRefusal(answer.error);
}
