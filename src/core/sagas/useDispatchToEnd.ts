import type { UnknownAction } from '@reduxjs/toolkit';
import { useCallback } from 'react';
import { useDispatchPromise } from '@/core/sagas/useDispatchPromise';

/**
 * Gives a dispatch whose promise always settles: with whether the action's saga got to its end, or a newer action of
 * its kind took its place.
 */
export function useDispatchToEnd() {
  const dispatchPromise = useDispatchPromise();
  return useCallback(
    (action: UnknownAction) =>
      new Promise<boolean>((resolve, reject) => {
        dispatchPromise(action, { onCancel: () => resolve(false) }).then(() => resolve(true), reject);
      }),
    [dispatchPromise],
  );
}
