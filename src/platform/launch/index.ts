import 'expo';
import type { ComponentType } from 'react';
import { AppRegistry, BackHandler, Platform } from 'react-native';

/** The native projects start the component of this name (app.config.js). */
const NAME = 'zelto';

/** Hands the root component over. Phones start it once the first code has run; a browser is told to. */
export function launch(Root: ComponentType): void {
  AppRegistry.registerComponent(NAME, () => Root);
  if (Platform.OS === 'web') {
    AppRegistry.runApplication(NAME, { rootTag: document.getElementById('root') });
  }
}

/** iOS has no such call, but ends an application that has handed nothing over. */
export const exit = (): void => BackHandler.exitApp();
