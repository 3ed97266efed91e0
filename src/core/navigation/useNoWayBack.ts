import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useHold } from '@/core/navigation/pageHold';

type Work = {
  isLoading: boolean;
  /** Read at once: `isLoading` falls only with the next drawing, and the outcome may itself lead back. */
  isRunning: () => boolean;
};

/** The arrow, the cross, a swipe and Android's button. */
const WAYS_BACK = ['GO_BACK', 'POP', 'POP_TO_TOP'];

/**
 * Keeps the user on the screen while an order runs: left alone with it, they would give it again. Only the ways back
 * are closed, and the fields. The screen itself disables what leads on. `instead` runs when the user tries to go back.
 */
export function useNoWayBack({ isLoading, isRunning }: Work, instead?: () => void): void {
  const navigation = useNavigation();
  useHold(isLoading);
  usePreventRemove(isLoading, ({ data: { action } }) => {
    if (!isRunning() || !WAYS_BACK.includes(action.type)) navigation.dispatch(action);
    else instead?.();
  });
}
