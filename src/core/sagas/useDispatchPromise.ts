import type { UnknownAction } from '@reduxjs/toolkit';
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import type { PromiseAction } from '@/core/sagas/PromiseAction';

type DispatchPromiseOptions = {
  /** The promise of an action that a newer one replaced never settles: here the caller learns of it. */
  onCancel?: () => void;
};

export type DispatchPromise = <Result = unknown>(
  action: UnknownAction,
  options?: DispatchPromiseOptions,
) => Promise<Result>;

/** Gives a dispatch that can be awaited: it settles with the outcome of the action's saga. */
export function useDispatchPromise(): DispatchPromise {
  const dispatch = useDispatch();
  return useCallback(
    <Result>(action: UnknownAction, { onCancel }: DispatchPromiseOptions = {}) =>
      new Promise<Result>((resolve, reject) => {
        dispatch({ ...action, resolve, reject, onCancel } as PromiseAction);
      }),
    [dispatch],
  );
}
