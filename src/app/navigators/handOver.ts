import {
  CommonActions,
  type NavigationAction,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import type { InnerScreen } from '@/app/routes/records';
import { navigationRef } from '@/core/navigation/navigationRef';

type State = NavigationState | PartialState<NavigationState>;
type Payload = { name?: string; params?: object; routes?: { name: string }[] };

/** The navigator that holds all these screens: the outermost one, and of several the one in front. */
function findNavigator(state: State | undefined, names: string[]): string | undefined {
  if (!state) return undefined;
  if (names.every((name) => state.routeNames?.includes(name))) return state.key;
  // A second `APP` only shows a page over the modals.
  const routes = state.routes.filter(({ name }, index) => index === 0 || name !== 'APP');
  for (const route of routes.reverse()) {
    const key = findNavigator(route.state, names);
    if (key) return key;
  }
}

/**
 * Gets each action that neither the caller's navigator nor one around it could carry out. Most come from a modal and
 * name a screen of the main stack, which lies beside the caller.
 */
export function handOver(action: NavigationAction): void {
  const { name, params, routes = [{ name }] } = (action.payload ?? {}) as Payload;
  if (action.target) return;
  if (action.type === 'NAVIGATE' && name === 'APP') {
    const inner = params as InnerScreen;
    handOver(CommonActions.navigate(inner.screen, inner.params));
    return;
  }
  const names = routes.flatMap((route) => route.name ?? []);
  const state = navigationRef.getRootState();
  const target = names.length > 0 && findNavigator(state, names);
  if (target) navigationRef.dispatch({ ...action, target });
  // A required update has taken all pages away. The modals close all the same, or one could give its order again.
  else if (action.type === 'NAVIGATE' && !findNavigator(state, ['TABBAR'])) navigationRef.navigate('APP');
}
