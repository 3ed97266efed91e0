import 'expo';
import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

/** A browser has to be told to start. */
export function launch(Root: ComponentType): void {
  AppRegistry.registerComponent('zelto', () => Root);
  AppRegistry.runApplication('zelto', { rootTag: document.getElementById('root') });
}

/** A page can't end itself. */
export const exit = (): void => {};
