import type { setAlertMessage } from '@/core/alerts/alertSlice';
import { getStore } from '@/core/store/getStore';

/** For functions outside screens and sagas; these dispatch the alert themselves. */
export function showAlert(alert: ReturnType<typeof setAlertMessage>): void {
  getStore()?.dispatch(alert);
}
