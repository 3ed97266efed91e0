import type {
  CommonNavigationAction,
  NavigationAction,
  NavigationState,
  Router,
} from '@react-navigation/native';

type Navigate = Extract<CommonNavigationAction, { type: 'NAVIGATE' }>;

const isNavigate = (action: NavigationAction): action is Navigate => action.type === 'NAVIGATE';

/**
 * What `navigate` does in every stack: it returns to a screen that the stack already holds, and what lies above
 * goes away. Told no parameters, the screen keeps its own.
 */
export function returningRouter<State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> {
  return {
    getStateForAction(state, action, options) {
      if (!isNavigate(action)) return router.getStateForAction(state, action, options);
      const { payload } = action;
      const merge = payload.merge ?? !payload.params;
      return router.getStateForAction(
        state,
        { ...action, payload: { ...payload, merge, pop: true } },
        options,
      );
    },
  };
}
