import { useEffect } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { setupAppsFlyer } from '@/core/errors/logging';
import { trackingPermission } from '@/platform/tracking-permission';

async function check(appState: AppStateStatus): Promise<void> {
  if (appState !== 'active') return;
  if ((await trackingPermission.isGranted()) || (await trackingPermission.ask())) setupAppsFlyer();
}

/** Starts install attribution once the application is in front and the user allows to be followed. */
export function useTrackAppsFlyer(): void {
  useEffect(() => {
    if (AppState.currentState === 'active') {
      check('active');
      return;
    }
    const subscription = AppState.addEventListener('change', check);
    return () => subscription.remove();
  }, []);
}
