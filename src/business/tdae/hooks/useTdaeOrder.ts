import type { UnknownAction } from '@reduxjs/toolkit';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useAsync } from '@/core/sagas/useAsync';

type Outcome<Result> = { onSuccess: (result: Result) => void; onError?: (error: unknown) => void };

/** An order to the agency: nobody leaves its screen while it runs. */
export function useTdaeOrder<Arguments extends unknown[], Result>(
  start: (...args: Arguments) => UnknownAction,
  outcome: Outcome<Result>,
) {
  const order = useAsync(start, outcome);
  useNoWayBack(order[1]);
  return order;
}
