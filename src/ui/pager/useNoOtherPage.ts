import { useContext, useEffect } from 'react';
import type { AsyncState } from '@/core/sagas/useAsync';
import { PagerContext } from '@/ui/pager/PagerContext';
/** Keeps the calling page of a `SwipableList` in view while an order runs. Its outcome may lead to another page. */
export function useNoOtherPage({ isRunning }: Pick<AsyncState<unknown>, 'isRunning'>): void {
  const { holdDuring } = useContext(PagerContext);
  useEffect(() => holdDuring(isRunning), [holdDuring, isRunning]);
}
