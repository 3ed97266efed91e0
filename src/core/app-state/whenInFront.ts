import { AppState } from 'react-native';

/**
 * Runs what follows from an event that may open the application. Phones tell of it before the application is in front,
 * which is when somebody who was away for too long is signed out: followed at once, it would go with them.
 */
export function whenInFront(run: () => void): void {
  if (AppState.currentState === 'active') {
    run();
    return;
  }
  const subscription = AppState.addEventListener('change', (appState) => {
    if (appState !== 'active') return;
    subscription.remove();
    // Others hear of it in the same turn.
    setTimeout(run, 0);
  });
}
