import { auth0, type StoredCredentials } from '@/business/user/identity/auth0';
import { getScaScope } from '@/business/user/identity/getScaScope';
import { isExpired } from '@/business/user/identity/tokenAge';
import { EnumTrackedEvents } from '@/core/analytics/EnumTrackedEvents';
import { reportFailure } from '@/core/analytics/reportFailure';
import { trackAmplitude } from '@/core/analytics/trackAmplitude';
import { logErrorMessage } from '@/core/errors/logging';
import { UserStorage } from '@/core/storage/UserStorage';
import { secureStorage } from '@/platform/secure-storage';

const KEY = 'auth0_credentials';
const WAIT_FOR_REFRESH = 3000;

type RefreshOptions = {
  scope?: string;
  deviceName?: string;
  deviceSerialNumber?: string;
  /** True leaves out the stored approval unless it was given: the provider then asks for a new one. */
  refreshInvalidScaAction?: boolean;
};

type FreshOptions = Omit<RefreshOptions, 'scope'> & { actionId?: string };

let isRefreshing = false;
/** Tells a refresh whether somebody signed in with a password while it ran. */
let passwordSignIns = 0;

const nameOf = (error: unknown) => (error as Error | undefined)?.name;

function parse(text: string): StoredCredentials {
  try {
    return JSON.parse(text);
  } catch {
    // The parser's own message quotes what it could not read.
    throw new Error('The credentials in store are damaged');
  }
}

export async function getCredentials(): Promise<StoredCredentials> {
  try {
    const text = await secureStorage.read(KEY);
    if (!text) throw new Error('No credentials in store');
    return parse(text);
  } catch (error) {
    logErrorMessage(`[Auth0] getCredentials - ${nameOf(error)}`, { error });
    throw error;
  }
}

async function writeCredentials({ accessToken, refreshToken, scope }: StoredCredentials): Promise<void> {
  try {
    await secureStorage.write(KEY, JSON.stringify({ accessToken, refreshToken, scope }));
    trackAmplitude({
      eventType: EnumTrackedEvents.SIGN_IN_STORE_CREDENTIALS_SUCCESS,
      eventCategory: 'REDUX',
    });
  } catch (error) {
    reportFailure(error, EnumTrackedEvents.SIGN_IN_STORE_CREDENTIALS_FAIL);
    throw error;
  }
}

/** Keeps what a sign-in with a password gave. */
export function storeCredentials(credentials: StoredCredentials): Promise<void> {
  passwordSignIns++;
  return writeCredentials(credentials);
}

function requireSameSignIn(signIn: number): void {
  // Whatever waited here belongs to the former user, and must not go on as the new one.
  if (signIn !== passwordSignIns) throw new Error('Another sign-in has taken over');
}

/** Trades the stored refresh token for new credentials, and keeps them. */
export async function refreshCredentials(options: RefreshOptions = {}): Promise<StoredCredentials> {
  const { scope, deviceName, deviceSerialNumber, refreshInvalidScaAction = false } = options;
  const signIn = passwordSignIns;
  const { refreshToken } = await getCredentials();
  const [action, device] = await Promise.all([
    UserStorage.getScaSigninAction(),
    UserStorage.getScaDeviceInfo(),
  ]);
  try {
    if (!refreshToken) throw new Error('Refresh token is missing in credentials');
    const isActionSent = action?.isValidated || !refreshInvalidScaAction;
    const fresh = await auth0.refresh({
      refreshToken,
      scope: getScaScope({
        scope,
        deviceName: deviceName || device?.deviceName,
        deviceSerialNumber: deviceSerialNumber || device?.deviceSerialNumber,
        actionId: isActionSent ? action?.actionId : undefined,
      }),
    });
    requireSameSignIn(signIn);
    // Without a new refresh token the old one stays good.
    const credentials = { ...fresh, refreshToken: fresh.refreshToken ?? refreshToken };
    await writeCredentials(credentials);
    return credentials;
  } catch (error) {
    logErrorMessage(`[Auth0] refreshCredentials - ${nameOf(error)}`, { scope, error });
    throw error;
  }
}

/**
 * The credentials that every request is signed with. An action or a serial number forces a refresh, as the new token
 * has to tell of them. Of several callers one refreshes and the others wait.
 */
export async function getFreshCredentials(options: FreshOptions = {}): Promise<StoredCredentials> {
  const { deviceName, deviceSerialNumber, actionId, refreshInvalidScaAction } = options;
  const signIn = passwordSignIns;
  const credentials = await getCredentials();
  if (isRefreshing) {
    await new Promise((resolve) => setTimeout(resolve, WAIT_FOR_REFRESH));
    requireSameSignIn(signIn);
    return getFreshCredentials({ deviceName, deviceSerialNumber });
  }
  if (!actionId && !deviceSerialNumber && !isExpired(credentials.accessToken)) return credentials;

  isRefreshing = true;
  try {
    const scope = deviceSerialNumber ? getScaScope({ deviceName, deviceSerialNumber }) : credentials.scope;
    return await refreshCredentials({ scope, refreshInvalidScaAction });
  } finally {
    isRefreshing = false;
  }
}
