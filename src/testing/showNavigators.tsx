/*
 * Mounts the real navigators on a store for tests, and turns the navigation state into one line of
 * text that a test can compare. The description walks the state recursively from the root, and
 * falls back on route parameters where a nested navigator has no state yet.
 */
import type { NavigationState, PartialState } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';
import { RootNavigator } from '@/app/navigators/RootNavigator';
import { store as createStore } from '@/app/store';
import { navigationRef } from '@/core/navigation/navigationRef';
import { TouchRestProvider } from '@/ui/navigation/TouchRest';

/** Draws the application's true navigators, in front. Move in them with `act(() => navigationRef.navigate(...))`. */
export function showNavigators(store = createStore()) {
  // Set before rendering, so that code reading the state while it mounts finds the application in
  // front.
  Object.assign(AppState, { currentState: 'active' });
  render(
    <Provider store={store}>
      <TouchRestProvider>
        <RootNavigator />
      </TouchRestProvider>
    </Provider>,
  );
  return store;
}

type Params = { screen?: string; params?: Params };
type State = NavigationState | PartialState<NavigationState>;

/**
 * Parameters may name a nested target: `{ screen: 'A', params: { screen: 'B' } }` gives "(A(B))",
 * and no `screen` gives an empty string.
 */
function describeParams({ screen, params }: Params = {}): string {
  return screen ? `(${screen}${describeParams(params)})` : '';
}

function describe({ type, routes, index = 0 }: State): string {
  // Tabs lie side by side, so only the chosen one counts as open; a partial state without an index
  // takes the first.
  const shown = type === 'tab' ? [routes[index]] : routes;
  return shown
    .map(({ name, state, params }) => name + (state ? `(${describe(state)})` : describeParams(params)))
    .join(' ');
}

/** All open screens from the bottom up, such as "APP(APP_LANDING TABBAR(TABBAR_HOME)) MODAL_KYC". */
export const openScreens = (): string => describe(navigationRef.getRootState()!);
