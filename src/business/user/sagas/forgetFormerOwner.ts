import { TdaeMemoryStorage } from '@/business/tdae/TdaeMemoryStorage';
import { logUnlessReported } from '@/core/errors/logging';
import { UserStorage } from '@/core/storage/UserStorage';
import { clearWebCookies } from '@/platform/web-cookies';

/**
 * When another address signs in, the phone forgets that a finger or a face may do so, as those it knows are not the new
 * user's, what they declared, and the accounts that are open on partners' pages.
 */
export async function forgetFormerOwner(): Promise<void> {
  await UserStorage.forgetSignInBiometrics();
  await TdaeMemoryStorage.forget().catch(logUnlessReported);
  // Not waited for: an iPhone may take until it first shows a page.
  clearWebCookies().catch(logUnlessReported);
}
