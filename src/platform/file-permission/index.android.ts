import { PermissionsAndroid } from 'react-native';

/** Only Android knows a permission to write files that others may read. */
export const askToWriteFiles = (): Promise<string> =>
  PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE);
