import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { trackAmplitude } from '@/core/analytics/trackAmplitude';
import { getErrorText } from '@/core/errors/getErrorText';
import { logException } from '@/core/errors/logging';

/** The action that tells the user of an error. */
export const alertOf = (error: unknown) =>
  setAlertMessage({
    title: getErrorText(error, 'errors.front.load_data_failed'),
    type: EnumTypeAlert.Error,
  });

/** For a load without which nobody can sign in. */
export function reportSignInFailure(error: unknown, eventType: string): void {
  logException(error, undefined, 'critical', eventType);
  trackAmplitude({ eventType, eventCategory: 'REDUX', eventData: { error } });
}
