import { ActionSheetProvider } from '@expo/react-native-action-sheet';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { PortalProvider } from 'react-native-teleport';
import { Provider } from 'react-redux';
import { FirstScreen } from '@/app/FirstScreen';
import { store } from '@/app/store';
import { setupSentry } from '@/core/errors/logging';
import { analytics } from '@/platform/analytics';

setupSentry();
analytics.start();
const appStore = store();

export function App() {
  return (
    <Provider store={appStore}>
      <SafeAreaProvider>
        <ActionSheetProvider>
          <PortalProvider>
            <FirstScreen />
          </PortalProvider>
        </ActionSheetProvider>
      </SafeAreaProvider>
    </Provider>
  );
}
