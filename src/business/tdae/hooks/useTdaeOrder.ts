import { useNavigation } from '@react-navigation/native';
import type { UnknownAction } from '@reduxjs/toolkit';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { type AsyncState, useAsync } from '@/core/sagas/useAsync';

type Outcome<Result> = { onSuccess: (result: Result) => void; onError: (error: unknown) => void };

/** An order to the agency: given once, and nobody leaves its screen while it runs. */
export function useTdaeOrder<Arguments extends unknown[], Result>(
  start: (...args: Arguments) => UnknownAction,
  outcome: Outcome<Result>,
): [(...args: Arguments) => void, AsyncState<Result>] {
  const navigation = useNavigation();
  const [run, order] = useAsync(start, outcome);
  useNoWayBack(order);
  const give = (...args: Arguments) => {
    // After its success the screen slides away, and can still be touched.
    if (navigation.isFocused()) run(...args);
  };
  return [give, order];
}
