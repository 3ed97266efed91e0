import { trackAmplitude } from '@/core/analytics/trackAmplitude';
import { logException } from '@/core/errors/logging';
import type { ReportLevel } from '@/platform/crash-reports/crashReportsTypes';

type FailureOptions = {
  extra?: object;
  /** Null for a failure that is part of normal life: only the event is sent. */
  level?: ReportLevel | null;
};

/** Reports a failure and sends it as an event of the same name. */
export function reportFailure(
  error: unknown,
  eventType: string,
  { extra, level = 'critical' }: FailureOptions = {},
): void {
  if (level) logException(error, { ...extra }, level, eventType);
  trackAmplitude({ eventType, eventCategory: 'REDUX', eventData: { error, ...extra } });
}
