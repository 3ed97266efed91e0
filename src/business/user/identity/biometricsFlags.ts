import { UserStorage } from '@/core/storage/UserStorage';
import { hasBiometrics } from '@/platform/biometrics';

const isUsable = async (readFlag: () => Promise<boolean | undefined>) =>
  (await hasBiometrics()) && ((await readFlag()) ?? false);

/** Whether the user wants to sign in with a finger or a face, and can. */
export const getSignInBiometricsBoolean = () => isUsable(UserStorage.getSignInBiometricsActivated);

/** The same for approvals. */
export const getScaBiometricsBoolean = () => isUsable(UserStorage.getScaBiometricsActivated);
