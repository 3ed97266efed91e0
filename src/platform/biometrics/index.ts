import * as LocalAuthentication from 'expo-local-authentication';
import { Platform } from 'react-native';
import { BiometricsRefusal } from './BiometricsRefusal';

/** Whether the phone knows a finger or a face of its owner, and well enough to open a bank. */
export async function hasBiometrics(): Promise<boolean> {
  // An iPhone knows no weak ones, and names no level while its face is locked for a moment.
  if (Platform.OS === 'ios') return LocalAuthentication.isEnrolledAsync();
  return (
    (await LocalAuthentication.getEnrolledLevelAsync()) === LocalAuthentication.SecurityLevel.BIOMETRIC_STRONG
  );
}

/** Asks for a finger or a face; a no is a `BiometricsRefusal`, and a cancelled prompt says "cancel". */
export async function askForBiometrics(prompt: string): Promise<void> {
  const answer = await LocalAuthentication.authenticateAsync({
    promptMessage: prompt,
    cancelLabel: 'Annuler',
    // The phone's own code is no proof of who holds it.
    disableDeviceFallback: true,
    // Nor is a face that a plain camera has seen.
    biometricsSecurityLevel: 'strong',
  });
  if (!answer.success) throw new BiometricsRefusal(answer.error);
}
