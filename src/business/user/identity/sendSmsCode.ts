import { refreshCredentials } from '@/business/user/identity/credentials';
import type { IdentityError } from '@/business/user/identity/IdentityError';
import {
  associateMfaAuthenticator,
  challengeMfaAuthenticator,
  getMfaAuthenticators,
} from '@/business/user/identity/mfaCalls';
import { logErrorMessage } from '@/core/errors/logging';

const MFA_SCOPE = 'openid profile name email mfa';

/** The provider refuses this scope without a second factor, and the refusal opens the way to one. */
async function requestMfaToken(): Promise<string | null> {
  try {
    await refreshCredentials({ scope: MFA_SCOPE });
    return null;
  } catch (error) {
    const { name, json } = error as Partial<IdentityError>;
    if (name !== 'mfa_required' || !json?.mfa_token) throw error;
    return json.mfa_token;
  }
}

/**
 * Sends an SMS code to the number that the provider has for the user. Without one it registers `newNumber`, or fails
 * when none is given. Gives null when the provider wants no code.
 */
export async function sendSmsCode(newNumber?: string) {
  const mfaToken = await requestMfaToken();
  if (!mfaToken) return null;
  const { data: authenticators } = await getMfaAuthenticators(mfaToken);
  const registered = authenticators.find(({ active, oob_channel }) => active && oob_channel === 'sms');
  if (registered) {
    const { data } = await challengeMfaAuthenticator(mfaToken, registered.id);
    return { mfaToken, oobCode: data.oob_code };
  }
  if (newNumber) {
    const { data } = await associateMfaAuthenticator(mfaToken, 'sms', newNumber);
    return { mfaToken, oobCode: data.oob_code };
  }
  const message = 'Missing SMS as Authenticator Channel';
  logErrorMessage(message);
  throw new Error(message);
}
