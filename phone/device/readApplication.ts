/*
 * Reaches the store and the navigation from outside, by climbing from each drawn element through
 * React's fibers until one has properties that fit. Both are searched for anew at each call, so
 * they follow the current tree, and a search that finds nothing throws.
 */
import type { NavigationState, PartialState } from '@react-navigation/native';
import type { RootState } from '@/app/rootReducer';
import type { Phone } from './startPhone';

type Navigation = {
  getRootState: () => NavigationState | PartialState<NavigationState> | undefined;
  navigate: (name: string, params?: object) => void;
  canGoBack: () => boolean;
  goBack: () => void;
};

/** What stands behind the screens. It is found among the properties that React's elements are drawn with. */
export function readApplication({ renderer }: Phone) {
  function find<Value>(look: (props: Record<string, unknown>) => Value | undefined): Value {
    for (const { instance } of renderer.elements()) {
      for (let fiber = instance; fiber; fiber = fiber.return) {
        const found = look(fiber.memoizedProps ?? {});
        if (found) return found;
      }
    }
    throw new Error('The application shows nothing of its own.');
  }
  return {
    state: (): RootState =>
      find(({ store }) => store as { getState: () => RootState } | undefined).getState(),
    navigation: (): Navigation =>
      find(({ ref }) => {
        // A ref may be missing or still empty, so the navigation is recognised by its
        // getRootState.
        const { current } = (ref ?? {}) as { current?: Partial<Navigation> };
        return current?.getRootState ? (current as Navigation) : undefined;
      }),
  };
}
