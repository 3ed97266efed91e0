import type { NavigationState, PartialState } from '@react-navigation/native';
import { navigationRef } from '@/core/navigation/navigationRef';

type State = NavigationState | PartialState<NavigationState>;
type Position = 'in front' | 'covered' | 'closed';

/** It lies above the screens without being part of the user's way: only the user closes it. */
export const UPDATE_OFFER = 'MODAL_UPDATE_AVAILABLE';

/** Whether a screen is among these, or inside one of them. */
export function holds(state: State | undefined, key: string | undefined): boolean {
  return !!state?.routes.some((route) => route.key === key || holds(route.state, key));
}

function isInFront(state: State, key: string): boolean {
  const route = state.routes.slice(0, (state.index ?? state.routes.length - 1) + 1).findLast(isOnTheWay);
  return !!route && (route.key === key || (!!route.state && isInFront(route.state, key)));
}

const isOnTheWay = ({ name }: { name: string }) => name !== UPDATE_OFFER;

/**
 * Where a screen is now. The root's state tells, and no other: a closed page stays mounted while it slides away, and
 * its own funnel still lists it.
 */
export function getPosition(routeKey: string): Position {
  const state = navigationRef.getRootState();
  if (!state || !holds(state, routeKey)) return 'closed';
  return isInFront(state, routeKey) ? 'in front' : 'covered';
}

function isAside(state: State | undefined, key: string): boolean {
  const route = state?.routes.find((each) => each.key === key || holds(each.state, key));
  if (!state || !route) return false;
  return (state.type === 'tab' && route !== state.routes[state.index ?? 0]) || isAside(route.state, key);
}

/** Whether a screen is in a tab that isn't the chosen one, also when a modal covers them all. */
export const isInOtherTab = (routeKey: string) => isAside(navigationRef.getRootState(), routeKey);

/** Resolves with true once the screen is in front, and with false when it is gone. */
export function comesToFront(routeKey: string | undefined): Promise<boolean> {
  return new Promise((resolve) => {
    // Without the application's navigators there is one screen.
    if (!routeKey || !navigationRef.isReady()) {
      resolve(true);
      return;
    }
    let stopListening = () => {};
    const look = () => {
      const position = getPosition(routeKey);
      if (position === 'covered') return;
      stopListening();
      resolve(position === 'in front');
    };
    stopListening = navigationRef.addListener('state', look);
    look();
  });
}
