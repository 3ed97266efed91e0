/*
 * Gathers the calls about the user: to the identity provider through `auth0`, and to the back end
 * through `ApiClient`. Signing in takes two steps, `signIn` for the credentials and `getUser` for
 * the profile that goes with them; `getUser` also notes on the phone what the next sign-in needs.
 * Failures at the provider are reported or logged here and then thrown again, so callers still
 * have to handle them. The back-end calls let their errors through as they are.
 */
import { Platform } from 'react-native';
import type { InAppNotificationsPage } from '@/business/notifications/inAppNotificationsTypes';
import { auth0 } from '@/business/user/identity/auth0';
import { getFreshCredentials } from '@/business/user/identity/credentials';
import { getScaScope } from '@/business/user/identity/getScaScope';
import { SIGNIN_ERRORS } from '@/business/user/userConstants';
import type { AuthenticatedUser } from '@/business/user/userTypes';
import { EnumTrackedEvents } from '@/core/analytics/EnumTrackedEvents';
import { reportFailure } from '@/core/analytics/reportFailure';
import { trackAmplitude } from '@/core/analytics/trackAmplitude';
import { logException, logUnlessReported } from '@/core/errors/logging';
import { exportFile } from '@/core/files/exportFile';
import { ApiClient } from '@/core/requests/ApiClient';
import { lastYearPage } from '@/core/requests/lastYearPage';
import { path } from '@/core/requests/path';
import { getApiServiceUrl, ServiceName } from '@/core/requests/serviceAddresses';
import { UserStorage } from '@/core/storage/UserStorage';
import { t } from '@/core/texts/I18n';
import type { ReportLevel } from '@/platform/crash-reports/crashReportsTypes';
import { SETTINGS } from '@/settings';

/**
 * All optional: `getUser` may be called with nothing, and `remember` then falls back on what is
 * stored.
 */
type Sca = { deviceName?: string; deviceSerialNumber?: string; actionId?: string };
type SignUp = { username: string; password: string; attributes: Record<string, string | undefined> };

const track = (eventType: string, eventData?: unknown) =>
  trackAmplitude({ eventType, eventCategory: 'REDUX', eventData });

/**
 * Grades a failed sign-in for the report: null for refused credentials, 'critical' for too many
 * attempts, 'debug' for the rest. It changes only the report; `signIn` throws the error in each
 * case.
 */
function levelOf(error: unknown): ReportLevel | null {
  const { name } = error as Error;
  // Everybody mistypes a password now and then.
  if (name === SIGNIN_ERRORS.INVALID_GRANT) return null;
  return name === SIGNIN_ERRORS.TOO_MANY_ATTEMPTS ? 'critical' : 'debug';
}

async function fetchUser(accessToken: string): Promise<AuthenticatedUser> {
  const info = await auth0.getUserInfo(accessToken);
  // The application's own claims carry a prefix, so `claim('phoneNumber')` reads the namespace
  // followed by 'phoneNumber'. The cast checks nothing: a claim that the provider leaves out is
  // undefined, whatever the type says.
  const claim = <Value>(name: string) => info[`${SETTINGS.AUTH0_CLAIMS_NAMESPACE}${name}`] as Value;
  return {
    corporateId: claim('corporateId'),
    email: info.email,
    emailVerified: info.email_verified,
    firstName: claim('firstname'),
    lastName: claim('lastname'),
    phoneNumber: claim('phoneNumber'),
    id: info.sub,
    actionId: claim('actionId'),
    hasCompletedSCA: claim('hasCompletedSCA'),
    isEnrolled: claim('isEnrolled'),
    isMainDevice: claim('isMainDevice'),
  };
}

/** Keeps for the next sign-in what the provider says of the approval, and which phone this is. */
async function remember(user: AuthenticatedUser, { deviceName, deviceSerialNumber }: Sca): Promise<void> {
  // Only an approval that is already stored gets updated, under its own id. A profile without the
  // claim counts as not approved.
  const action = await UserStorage.getScaSigninAction();
  if (action) await UserStorage.storeScaSigninAction(action.actionId, user.hasCompletedSCA ?? false);
  // Both values are stored together, so the former ones must be read first; a call without a name
  // or serial number would otherwise hand over undefined. `||` makes an empty string fall back as
  // well.
  const device = await UserStorage.getScaDeviceInfo();
  await UserStorage.storeScaDeviceInfo({
    deviceSerialNumber: deviceSerialNumber || device?.deviceSerialNumber,
    deviceName: deviceName || device?.deviceName,
  });
}

export const UserApi = {
  // The rest pattern parts the approval's details from the username and password, so that the
  // scope is built from those details alone.
  async signIn({ username, password, ...sca }: { username: string; password: string } & Sca) {
    track(EnumTrackedEvents.SIGN_IN_AUTH0_INIT);
    try {
      const credentials = await auth0.signIn({ username, password, scope: getScaScope(sca) });
      track(EnumTrackedEvents.SIGN_IN_AUTH0_SUCCESS);
      return credentials;
    } catch (error) {
      reportFailure(error, EnumTrackedEvents.SIGN_IN_AUTH0_FAIL, {
        extra: { username },
        level: levelOf(error),
      });
      // The caller must learn of the failure; without this line it would go on with undefined as
      // its credentials.
      throw error;
    }
  },

  // Goes from fresh credentials to the profile to the phone's storage. The first two steps have a
  // `catch` of their own, so that each failure is reported under its own event, and both throw
  // again, which ends the method there. Only the storage may fail unnoticed.
  async getUser(sca: Sca = {}): Promise<AuthenticatedUser> {
    const { accessToken } = await getFreshCredentials(sca).catch((error) => {
      reportFailure(error, EnumTrackedEvents.SIGN_IN_AUTH0_GET_FRESH_CREDENTIALS_FAIL);
      throw error;
    });
    track(EnumTrackedEvents.SIGN_IN_AUTH0_GET_FRESH_CREDENTIALS_SUCCESS);
    const user = await fetchUser(accessToken).catch((error) => {
      reportFailure(error, EnumTrackedEvents.SIGN_IN_AUTH0_GET_USER_FAIL);
      throw error;
    });
    track(EnumTrackedEvents.SIGN_IN_AUTH0_GET_USER_SUCCESS, { userResponse: user });
    // The sign-in writes the same values next, so this must be over; without them it still works.
    await remember(user, sca).catch(() => {});
    return user;
  },

  async signUp({ attributes, username, password }: SignUp) {
    try {
      // The username is the e-mail address, and goes to the provider under that name.
      const user = await auth0.signUp({ email: username, password, attributes });
      track(EnumTrackedEvents.SIGN_UP_AUTH0_SUCCESS, { user });
      return user;
    } catch (error) {
      reportFailure(error, EnumTrackedEvents.SIGN_UP_AUTH0_FAIL, { extra: { username, attributes } });
      track(EnumTrackedEvents.SIGNUP_FAILED, { error, username, attributes });
      throw error;
    }
  },

  /** Ends the session at the provider. The phone keeps its credentials for the sign-in without a password. */
  async signOut() {
    try {
      // The `await` matters: a promise returned without it would reject after the `try` is left,
      // and the `catch` would never see it. `forgotPassword` relies on the same.
      return await ApiClient.get(auth0.getLogoutAddress());
    } catch (error) {
      logUnlessReported(error);
      throw error;
    }
  },

  async forgotPassword(email: string) {
    try {
      return await auth0.sendPasswordEmail(email);
    } catch (error) {
      logException(error);
      throw error;
    }
  },

  async sendValidationEmail() {
    const { data } = await ApiClient.post(`${getApiServiceUrl(ServiceName.CORPORATE)}/email-verification`);
    return data;
  },

  /** Records a number that an SMS code proved. The call takes no token but the one that the code was traded for. */
  async patchPhoneNumber(phoneNumber: string, mfaToken: string, accessToken: string) {
    // The two tokens travel apart: `mfaToken` in the body beside the number, `accessToken` in a
    // header of this request alone.
    const { data } = await ApiClient.patch(
      `${getApiServiceUrl(ServiceName.CORPORATE)}/phone`,
      { phoneNumber, mfaToken },
      { headers: { forceAuthorization: `Bearer ${accessToken}` } },
    );
    return data;
  },

  /** Downloads and opens the notice of the offer's insurances, which lies at the insurer's. */
  exportNoticeInsurances: (url: string): Promise<void> =>
    exportFile({
      apiUrl: url,
      fileName: t('screens.insurances.notice.fileName'),
      withAuthorizationBearer: false,
    }),

  /** Tells the back end how to reach this phone. */
  async setNotificationDeviceToken(deviceToken: string): Promise<void> {
    // Whatever is not iOS is registered as Android.
    const deviceType = Platform.OS === 'ios' ? 'apple' : 'android';
    const address = `${getApiServiceUrl(ServiceName.CORPORATE)}/notifications/deviceToken`;
    await ApiClient.patch(address, { deviceToken, deviceType });
  },

  // Fetches one page. Call it without a token for the first, then with the `nextPageToken` of the
  // page before.
  async getInAppNotifications(pageToken?: string): Promise<InAppNotificationsPage> {
    const address = `${getApiServiceUrl(ServiceName.TOOLS)}/in-app-notifications`;
    // Two layers bear the name `data`: the outer is the body of the response, the inner the list
    // of this page.
    const { data, nextPageToken } = (await ApiClient.get(address, { params: lastYearPage(pageToken) })).data;
    return { data, nextPageToken };
  },

  // Archiving is a DELETE for the back end. The reply is typed `unknown`, so a caller has to check
  // it before reading from it.
  async archiveInAppNotification(id: string): Promise<unknown> {
    const address = getApiServiceUrl(ServiceName.TOOLS) + path`/in-app-notifications/${id}`;
    return (await ApiClient.delete(address)).data;
  },
};
