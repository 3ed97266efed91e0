import { useNavigation, usePreventRemove, useRoute } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';
import { navigationRef } from '@/core/navigation/navigationRef';
import { useHold } from '@/core/navigation/pageHold';
import { isInOtherTab } from '@/core/navigation/screenPosition';

type Work = {
  isLoading: boolean;
  /** Read at once: `isLoading` falls only with the next drawing, and the outcome may itself lead back. */
  isRunning: () => boolean;
};

/** The arrow, the cross, a swipe and Android's button. */
const WAYS_BACK = ['GO_BACK', 'POP', 'POP_TO_TOP'];

const followNavigation = (onChange: () => void) => navigationRef.addListener('state', onChange);

/**
 * Keeps the user on the screen while an order runs: left alone with it, they would give it again. Only the ways back
 * are closed, and the fields. The screen itself disables what leads on. `instead` runs when the user tries to go back.
 */
export function useNoWayBack({ isLoading, isRunning }: Work, instead?: () => void): void {
  const navigation = useNavigation();
  const { key } = useRoute();
  useHold(isLoading);
  // Whoever has gone to another tab is held by nothing: the outcome waits here until they come back.
  const isHolding = useSyncExternalStore(followNavigation, () => isLoading && !isInOtherTab(key));
  usePreventRemove(isHolding, ({ data: { action } }) => {
    if (!isRunning() || !WAYS_BACK.includes(action.type)) navigation.dispatch(action);
    else instead?.();
  });
}
