import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';
import { UPDATE_OFFER } from '@/core/navigation/screenPosition';
import { returningRouter } from '@/ui/navigation/returningRouter';

/** At the bottom of the root stack stands `APP`, which holds all screens but the modals: it must never go away. */
export function rootRouter<State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> {
  const { getStateForAction } = { ...router, ...returningRouter(router) };
  return {
    // A page comes to the front, and the modals above it close: all but the offer, which nobody has read yet.
    getStateForRouteFocus(state, key) {
      const offer = state.routes.find(({ name }) => name === UPDATE_OFFER);
      const focused = router.getStateForRouteFocus(state, key);
      if (!offer || focused.routes.includes(offer)) return focused;
      return { ...focused, index: focused.routes.length, routes: [...focused.routes, offer] };
    },
    getStateForAction(state, action, options) {
      const { name, params } = (action.payload ?? {}) as { name?: string; params?: object };
      if (action.type === 'NAVIGATE' && name === 'APP') {
        // With a screen in it, `handOver` takes the action straight to the main stack. Otherwise the modals close, and
        // with them the second `APP` that an identity page lies in.
        return params && 'screen' in params ? null : { ...state, index: 0, routes: state.routes.slice(0, 1) };
      }
      const isReplacingApp = action.type === 'REPLACE' && state.index === 0;
      return getStateForAction(state, isReplacingApp ? { ...action, type: 'PUSH' } : action, options);
    },
  };
}
