import * as Device from 'expo-device';

/** The name that the phone's owner gave it, or its model. Never empty: operations are signed with it. */
export const getDeviceName = async (): Promise<string> =>
  Device.deviceName || Device.modelName || 'Téléphone';
