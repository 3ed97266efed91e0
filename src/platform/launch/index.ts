import 'expo';
import type { ComponentType } from 'react';
import { AppRegistry, BackHandler } from 'react-native';

/** Hands the root component over, by the name that the native projects start (app.config.js). */
export const launch = (Root: ComponentType): void => void AppRegistry.registerComponent('zelto', () => Root);

/** iOS has no such call, but ends an application that has handed nothing over. */
export const exit = (): void => BackHandler.exitApp();
