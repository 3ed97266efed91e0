import type { Dispatch } from '@reduxjs/toolkit';
import type { setAlertMessage } from '@/core/alerts/alertSlice';

let dispatch: Dispatch | undefined;

/** The store hands itself in, as it imports everything and can't be imported here. */
export function showAlertsIn(store: { dispatch: Dispatch }): void {
  dispatch = store.dispatch;
}

/** For functions outside screens and sagas; these dispatch the alert themselves. */
export function showAlert(alert: ReturnType<typeof setAlertMessage>): void {
  dispatch?.(alert);
}
