import type { UnknownAction } from '@reduxjs/toolkit';
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import type { PromiseAction } from '@/core/sagas/PromiseAction';

/** What the promise of an action rejects with when a newer one took its place, or the sign-out ended it. */
export const REPLACED = new Error('The action was replaced');

export type DispatchPromise = <Result = unknown>(action: UnknownAction) => Promise<Result>;

/**
 * Gives a dispatch that can be awaited: it settles with the outcome of the action's saga. Screens take `useAsync`,
 * which knows what else can happen while they wait.
 */
export function useDispatchPromise(): DispatchPromise {
  const dispatch = useDispatch();
  return useCallback(
    <Result>(action: UnknownAction) =>
      new Promise<Result>((resolve, reject) => {
        dispatch({ ...action, resolve, reject, onCancel: () => reject(REPLACED) } as PromiseAction);
      }),
    [dispatch],
  );
}
