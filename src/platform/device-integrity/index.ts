import { isDevice } from 'expo-device';

/** Whether somebody has opened up this phone, so that other programs could read what the application does. */
export function isRooted(): boolean {
  if (__DEV__ || !isDevice) return false;
  return require('jail-monkey').default.isJailBroken();
}
