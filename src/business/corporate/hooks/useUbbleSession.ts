import { StackActions } from '@react-navigation/native';
import { Platform } from 'react-native';
import { useDispatch } from 'react-redux';
import { CorporateApi } from '@/business/corporate/CorporateApi';
import { readAfterIdentityCheck } from '@/business/corporate/corporateActions';
import { alertOf } from '@/core/alerts/alertOf';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { navigationRef } from '@/core/navigation/navigationRef';
import { useAsync } from '@/core/sagas/useAsync';
import { t } from '@/core/texts/I18n';
import { mayUseCamera } from '@/platform/pictures';

type SessionOptions = {
  /** Not called when the user closes the page before the end. */
  onSessionEnd?: () => void;
};

/** The page of the identity check ends at an address that contains this. */
const CALLBACK = 'identification-callback';

/** Opens the page above everything, modals included, and closes it at its end. */
function openPage(uri: string, onSessionEnd: () => void): void {
  const target = navigationRef.getRootState()?.key;
  let hasEnded = false;

  function follow({ url }: { url: string }) {
    // Phones tell the same address at the start and at the end of its load.
    if (hasEnded || !url.includes(CALLBACK)) return;
    hasEnded = true;
    // Another modal may lie above the page by now: it stays.
    navigationRef.dispatch({ ...StackActions.pop(), target, source: pageKey });
    onSessionEnd();
  }
  const webviewProps = {
    onNavigationStateChange: follow,
    mediaPlaybackRequiresUserAction: false,
    allowsInlineMediaPlayback: true,
    javaScriptEnabled: true,
  };
  const page = { screen: 'APP_WEBVIEW', params: { uri, webviewProps } };
  navigationRef.dispatch({ ...StackActions.push('APP', page), target });
  const pageKey = navigationRef.getRootState()?.routes.at(-1)?.key;
}

/**
 * As `useAsync`, to have the user's identity checked by the outside service. It ends as soon as its page is open, but
 * `isLoading` is true again after the check, until it is known how that fares.
 */
export function useUbbleSession() {
  const dispatch = useDispatch();
  const [readOutcome, { isLoading: isReading }] = useAsync(readAfterIdentityCheck, { newestWins: true });

  function displayAndroidPermissionsAlert() {
    const texts = 'screens.kyc.identity.ubbleWebview';
    const title = t(`${texts}.permissionCannotBeGranted`);
    const message = t(`${texts}.permissionNotGranted`);
    dispatch(setAlertMessage({ title, message, type: EnumTypeAlert.Error }));
  }

  /** An iPhone, and a browser, ask by themselves once the page wants the camera. */
  async function askForCamera() {
    if (Platform.OS !== 'android') return true;
    try {
      const isGranted = await mayUseCamera();
      if (!isGranted) displayAndroidPermissionsAlert();
      return isGranted;
    } catch {
      // The page may still be able to ask by itself.
      displayAndroidPermissionsAlert();
      return true;
    }
  }

  const [start, starting] = useAsync(
    async ({ onSessionEnd }: SessionOptions = {}) => {
      if (!(await askForCamera())) return null;
      const { identificationSessionUrl } = await CorporateApi.getIdentificationSession();
      return { uri: identificationSessionUrl, onSessionEnd };
    },
    {
      onSuccess: (session) =>
        session &&
        openPage(session.uri, () => {
          readOutcome();
          session.onSessionEnd?.();
        }),
      onError: (error) => dispatch(alertOf(error)),
    },
  );
  return [start, { ...starting, isLoading: starting.isLoading || isReading }] as const;
}
