import { useEffect } from 'react';
import { useTracking } from '@/core/analytics/useTracking';
import { useAppState } from '@/core/app-state/useAppState';

/** Sends each change between front and background. */
export function useTrackAppState() {
  const { appState } = useAppState();
  const tracking = useTracking();
  // biome-ignore lint/correctness/useExhaustiveDependencies: one event for each change of state, none when only the company changes
  useEffect(() => {
    if (appState !== 'unknown') tracking.trackAmplitude(appState, 'APPSTATE');
  }, [appState]);
  return tracking;
}
