import type { AuthenticatedUser } from '@/business/user/userTypes';
import { type ScaDeviceInfo, UserStorage } from '@/core/storage/UserStorage';

/** Keeps the approval that the provider asked for with this sign-in, and the phone that signed in. */
export async function rememberSignIn({ actionId }: AuthenticatedUser, device: ScaDeviceInfo): Promise<void> {
  if (actionId) await UserStorage.storeScaSigninAction(actionId);
  await UserStorage.storeScaDeviceInfo(device);
}
