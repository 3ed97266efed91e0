/*
 * Starts the application and draws its root. Loading the module sets up error logging and
 * analytics, creates the Redux store, calls for the splash screen to be kept and gives the store's
 * dispatch to the update check, all before App first renders. App then nests the providers around
 * the navigator, which is mounted only once the fonts can be drawn, and lays a white cover over it
 * whenever the application is not active.
 */
import { ActionSheetProvider } from '@expo/react-native-action-sheet';
import { Dimensions, StyleSheet, View } from 'react-native';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { PortalProvider } from 'react-native-teleport';
import { Provider } from 'react-redux';
import { AlertWrapper } from '@/app/alerts/AlertWrapper';
import { CloseSheetOnSignOut } from '@/app/CloseSheetOnSignOut';
import { ErrorBoundary } from '@/app/errors/ErrorBoundary';
import { RootNavigator } from '@/app/navigators/RootNavigator';
import { store } from '@/app/store';
import { checkUpdate } from '@/app/updates/checkUpdate';
import { PanProvider } from '@/business/user/components/PanProvider';
import { useTrackAppsFlyer } from '@/core/analytics/useTrackAppsFlyer';
import { useAppState } from '@/core/app-state/useAppState';
import { THEME } from '@/core/brand/theme';
import { setupSentry } from '@/core/errors/logging';
import { useFontFaces } from '@/design-system/components/typography/useFontFaces';
import { analytics } from '@/platform/analytics';
import { keepSplash } from '@/platform/splash';
import { ActionsSheetContainer } from '@/ui/list/actionsSheet/ActionsSheetContainer';
import { TouchRestProvider } from '@/ui/navigation/TouchRest';

setupSentry();
analytics.start();
/**
 * Created outside the component, so that App keeps the same state however often it renders; the
 * update check below needs its dispatch.
 */
const appStore = store();
keepSplash();
checkUpdate(appStore.dispatch);

/** Known at once on phones. In a browser nothing covers the window's edges; without this the first drawing is lost. */
const windowMetrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/** Hides the user's data from the phone's list of open applications. */
const cover = <View style={[StyleSheet.absoluteFill, { backgroundColor: THEME.white }]} />;

export function App() {
  // The hooks of App run above ErrorBoundary and Provider: the boundary does not catch what they
  // throw, and they can't select from the store.
  useTrackAppsFlyer();
  const { appState } = useAppState();
  const canDrawTexts = useFontFaces();
  // The cover comes after the navigator, so it is drawn on top, while the navigator stays mounted
  // beneath and keeps its state.
  return (
    <ErrorBoundary>
      <Provider store={appStore}>
        <PanProvider>
          <SafeAreaProvider initialMetrics={windowMetrics}>
            <AlertWrapper>
              <ActionSheetProvider>
                <TouchRestProvider>
                  <ActionsSheetContainer>
                    <CloseSheetOnSignOut />
                    <PortalProvider>
                      <KeyboardProvider>{canDrawTexts && <RootNavigator />}</KeyboardProvider>
                      {appState !== 'active' && cover}
                    </PortalProvider>
                  </ActionsSheetContainer>
                </TouchRestProvider>
              </ActionSheetProvider>
            </AlertWrapper>
          </SafeAreaProvider>
        </PanProvider>
      </Provider>
    </ErrorBoundary>
  );
}
