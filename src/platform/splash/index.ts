import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

/** Keeps the launch picture until `hideSplash`. Neither can fail in a way that matters: it may be gone already. */
export const keepSplash = (): void => void preventAutoHideAsync().catch(() => {});
export const hideSplash = (): void => void hideAsync().catch(() => {});
