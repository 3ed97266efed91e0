import type { UnknownAction } from '@reduxjs/toolkit';

/** An action whose sender waits for the outcome of its saga. */
export type PromiseAction = UnknownAction & {
  resolve?: (result: unknown) => void;
  reject?: (error: unknown) => void;
  /** Called when a newer action or the sign-out ended the saga: neither of the two others will be. */
  onCancel?: () => void;
};
