import { call, cancelled } from 'redux-saga/effects';
import { logUnlessReported } from '@/core/errors/logging';
import type { PromiseAction } from '@/core/sagas/PromiseAction';

/** It also gets the record that its watcher names, and the store as it was when the action came. */
// biome-ignore lint/suspicious/noExplicitAny: a worker takes the one action that its watcher names, and knows the store
export type Worker = (action: any, record?: any, state?: any) => unknown;

/** Wraps a saga so that whoever awaits its action gets its result or its error. */
export function promiseHandlingSaga(worker: Worker) {
  return function* handlePromise(action: PromiseAction) {
    try {
      const result: unknown = yield call(worker, action);
      action.resolve?.(result);
    } catch (error) {
      if (error instanceof Error) logUnlessReported(error);
      action.reject?.(error);
    } finally {
      if ((yield cancelled()) as boolean) action.onCancel?.();
    }
  };
}
