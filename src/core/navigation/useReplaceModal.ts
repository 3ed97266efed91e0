import {
  NavigationRouteContext,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import { useCallback, useContext } from 'react';
import { navigationRef } from '@/core/navigation/navigationRef';
import { holds } from '@/core/navigation/screenPosition';

type Routes = ReactNavigation.RootParamList;
type State = NavigationState | PartialState<NavigationState>;

/**
 * Gives the function that puts another modal in the place of the one that this screen is in, also while a third lies
 * above it. `navigation.replace` would swap the one in front. Once the screen is gone it does nothing.
 */
export function useReplaceModal() {
  const key = useContext(NavigationRouteContext)?.key;
  return useCallback(
    <Name extends keyof Routes>(name: Name, params?: Routes[Name]) => {
      const root: State | undefined = navigationRef.getRootState();
      const index = root?.routes.findIndex((route) => route.key === key || holds(route.state, key)) ?? -1;
      if (index < 0) return;
      // The first holds the pages, which stay.
      if (index === 0) navigationRef.dispatch(StackActions.push(name, params));
      else {
        const source = root?.routes[index].key;
        navigationRef.dispatch({ ...StackActions.replace(name, params), source, target: root?.key });
      }
    },
    [key],
  );
}
