import type { UnknownAction } from '@reduxjs/toolkit';
import { useCallback } from 'react';
import { useDispatchPromise } from '@/core/sagas/useDispatchPromise';

/**
 * Like `useDispatchPromise`, but resolves with null when another request took the place of this one: the pages of the
 * declaration stand side by side and share their requests, and none may wait for ever.
 */
export function useDispatchOrNull() {
  const dispatchPromise = useDispatchPromise();
  return useCallback(
    <Result>(action: UnknownAction) =>
      new Promise<Result | null>((resolve, reject) => {
        dispatchPromise<Result>(action, { onCancel: () => resolve(null) }).then(resolve, reject);
      }),
    [dispatchPromise],
  );
}
