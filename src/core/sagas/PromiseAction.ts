import type { UnknownAction } from '@reduxjs/toolkit';

type Sender = {
  resolve?: (result: unknown) => void;
  reject?: (error: unknown) => void;
  /** Called when a newer action or the sign-out ended the saga: neither of the two others will be. */
  onCancel?: () => void;
};

/** An action whose sender waits for the outcome of its saga. */
export type PromiseAction = UnknownAction & Sender;

/** Whoever waits for the earlier action gets what comes of the later one. The earlier one is left without a sender. */
export function handOver(earlier: PromiseAction, later: PromiseAction): PromiseAction {
  const { resolve, reject, onCancel } = earlier;
  for (const member of ['resolve', 'reject', 'onCancel'] as const) delete earlier[member];
  return {
    ...later,
    resolve(result) {
      resolve?.(result);
      later.resolve?.(result);
    },
    reject(error) {
      reject?.(error);
      later.reject?.(error);
    },
    onCancel() {
      onCancel?.();
      later.onCancel?.();
    },
  };
}
