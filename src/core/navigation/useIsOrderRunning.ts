import { usePreventRemoveContext } from '@react-navigation/native';

/**
 * Whether an open page waits for what comes of its order, as told by `useNoWayBack`. For what stands in a page of the
 * root stack, and would close others unasked: the user would never learn the outcome.
 */
export const useIsOrderRunning = (): boolean =>
  Object.keys(usePreventRemoveContext().preventedRoutes).length > 0;
