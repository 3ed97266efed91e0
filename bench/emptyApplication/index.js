/*
 * Registers a root component that draws one text inside the store, navigation, sheet, portal and
 * keyboard providers. start.bench.ts exports it, loads it in turn with the application and divides
 * the application's time by this one's. A library added or removed here therefore moves that ratio
 * even when the application stays the same.
 */
import 'react-native-gesture-handler';
import { ActionSheetProvider } from '@expo/react-native-action-sheet';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { configureStore } from '@reduxjs/toolkit';
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { PortalProvider } from 'react-native-teleport';
import { Provider } from 'react-redux';
import createSagaMiddleware from 'redux-saga';

// The libraries that the application can't start without, around a single text.
const store = configureStore({
  // A store needs a reducer; this one answers every action with an empty object.
  reducer: () => ({}),
  // The saga middleware is installed but no saga is run, so only its setup counts.
  middleware: (getDefaultMiddleware) => getDefaultMiddleware().concat(createSagaMiddleware()),
});
const Stack = createStackNavigator();
const Screen = () => <Text>Vide</Text>;

registerRootComponent(() => (
  <Provider store={store}>
    <SafeAreaProvider>
      <ActionSheetProvider>
        <PortalProvider>
          <KeyboardProvider>
            <NavigationContainer>
              <Stack.Navigator>
                <Stack.Screen name="SCREEN" component={Screen} />
              </Stack.Navigator>
            </NavigationContainer>
          </KeyboardProvider>
        </PortalProvider>
      </ActionSheetProvider>
    </SafeAreaProvider>
  </Provider>
));
