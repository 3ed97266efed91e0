import { getTrackingPermissionsAsync, requestTrackingPermissionsAsync } from 'expo-tracking-transparency';

/** Whether the user lets the application be followed across other applications. */
export const trackingPermission = {
  isGranted: async () => (await getTrackingPermissionsAsync()).granted,
  ask: async () => (await requestTrackingPermissionsAsync()).granted,
};
