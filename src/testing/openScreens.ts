import type { NavigationState, PartialState } from '@react-navigation/native';
import { navigationRef } from '@/core/navigation/navigationRef';

type State = NavigationState | PartialState<NavigationState>;

/** The screens of a navigator from the bottom up; behind a colon what the one in front holds itself. */
const describe = ({ routes, index = routes.length - 1, type }: State): string =>
  (type === 'tab' ? [routes[index]] : routes)
    .map(({ name, state }) => (state ? `${name}: ${describe(state)}` : name))
    .join(', ');
