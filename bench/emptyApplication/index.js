import 'react-native-gesture-handler';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { configureStore } from '@reduxjs/toolkit';
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import createSagaMiddleware from 'redux-saga';

// The libraries that the application itself can't start without, and a single text.
const store = configureStore({
  reducer: () => ({}),
  middleware: (getDefaultMiddleware) => getDefaultMiddleware().concat(createSagaMiddleware()),
});
const Stack = createStackNavigator();
const Screen = () => <Text>Vide</Text>;

registerRootComponent(() => (
  <Provider store={store}>
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="SCREEN" component={Screen} />
      </Stack.Navigator>
    </NavigationContainer>
  </Provider>
));
