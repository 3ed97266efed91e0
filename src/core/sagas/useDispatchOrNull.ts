import type { UnknownAction } from '@reduxjs/toolkit';
import { useCallback } from 'react';
import { useDispatchPromise } from '@/core/sagas/useDispatchPromise';

export type DispatchOrNull = <Result>(action: UnknownAction) => Promise<Result | null>;

/** Like `useDispatchPromise`, but resolves with null when another request took the place of this one. */
export function useDispatchOrNull(): DispatchOrNull {
  const dispatchPromise = useDispatchPromise();
  return useCallback(
    <Result>(action: UnknownAction) =>
      new Promise<Result | null>((resolve, reject) => {
        dispatchPromise<Result>(action, { onCancel: () => resolve(null) }).then(resolve, reject);
      }),
    [dispatchPromise],
  );
}
