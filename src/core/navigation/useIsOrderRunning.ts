import { usePreventRemoveContext } from '@react-navigation/native';
import { getPosition } from '@/core/navigation/screenPosition';

/**
 * Whether an open page waits for what comes of its order, as told by `useNoWayBack`. For what stands in a page of the
 * root stack, and would close others unasked: the user would never learn the outcome.
 */
export const useIsOrderRunning = (): boolean =>
  // A closed page stays mounted while it slides away, and holds nobody any more.
  Object.keys(usePreventRemoveContext().preventedRoutes).some((key) => getPosition(key) !== 'closed');
