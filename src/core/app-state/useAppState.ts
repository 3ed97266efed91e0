import { useEffect, useState } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

/** Whether the application is in front ("active") or not. */
export function useAppState(): { appState: AppStateStatus } {
  const [appState, setAppState] = useState(AppState.currentState);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', setAppState);
    // Phones often start an application before it is in front, and it may have got there since the first drawing.
    setAppState(AppState.currentState);
    return () => subscription.remove();
  }, []);
  return { appState };
}
