/*
 * Passes errors and messages to the crash reports, or to the console while reporting is off.
 * `logError` sorts them: a `CustomError` brings its own data and level, anything else goes
 * straight to `logException`. Messages, errors and extras go through `cleanReport` on either way.
 */
import type { CustomError } from '@/core/errors/CustomError';
import { cleanReport } from '@/core/errors/cleanReport';
import { startAttribution } from '@/platform/attribution';
import { crashReports } from '@/platform/crash-reports';
import type { ReportLevel } from '@/platform/crash-reports/crashReportsTypes';
import { SETTINGS } from '@/settings';

type Extra = Record<string, unknown>;

/**
 * The setting is text, so it is compared with 'true': as a mere truth value, 'false' would switch
 * reporting on.
 */
const isReporting = () => SETTINGS.ENABLE_SENTRY === 'true';

export function setupSentry(): void {
  if (!isReporting()) return;
  crashReports.start({
    dsn: SETTINGS.SENTRY_DSN,
    environment: SETTINGS.SENTRY_ENVIRONMENT || 'notset',
    withRelease: SETTINGS.SENTRY_RELEASE === 'true',
    clean: cleanReport,
  });
  crashReports.setExtra('otaVersionCode', SETTINGS.OTA_VERSION_CODE);
}

/** Lets crash reports tell which screens led to an error. */
export const routingInstrumentation = {
  registerNavigationContainer: (container: unknown) => {
    if (isReporting()) crashReports.followNavigation(container);
  },
};

export function logErrorMessage(message: unknown, extra?: Extra, level: ReportLevel = 'error'): void {
  const text = cleanReport(
    message instanceof Error ? `${message.name}: ${message.message}` : String(message),
  );
  if (isReporting()) crashReports.captureMessage(text, { extra: cleanReport(extra), level });
  else console.error(text, cleanReport(extra));
}

export function logException(error: unknown, extra?: Extra, level?: ReportLevel, eventType?: string): void {
  const context = { tags: { eventType }, extra: cleanReport(extra), level };
  // Anything can be thrown, so a value that is no `Error` is wrapped: a thrown 'timeout' is
  // reported as an error with that message.
  const report = cleanReport(error instanceof Error ? error : new Error(String(error)));
  if (isReporting()) crashReports.captureException(report, context);
  else console.error(report, context.extra, context);
}

function logDebugMessage(message: string, extra: Extra): void {
  // While reporting is on, a debug message is dropped, not sent.
  if (!isReporting()) console.info(cleanReport(message), cleanReport(extra));
}

function logCustomError(error: CustomError, extra?: Extra): void {
  // The error's own data comes last and so wins over an extra of the same name.
  const details = { ...extra, ...error.data };
  if (error.level === 'debug') logDebugMessage(error.message, details);
  else logException(error, details, error.level);
}

// Not "instanceof": the class reports itself here, and the two files would import each other.
export const isCustomError = (error: unknown): error is CustomError =>
  error instanceof Error && 'level' in error && 'log' in error;

export function logError(error: unknown, extra?: Extra): void {
  if (isCustomError(error)) logCustomError(error, extra);
  else logException(error, extra);
}

/**
 * Errors are remembered by identity, and weakly, so that this set doesn't keep them in memory.
 */
const reported = new WeakSet<Error>();

/**
 * For a failure that may come from anywhere, and pass several hands on its way: it makes one report. A CustomError
 * reported itself when it was built.
 */
export function logUnlessReported(error: unknown): void {
  // A `CustomError` built with `log: false` stops here too and stays unreported. A thrown value
  // that is no `Error` can't be remembered, so it is reported each time.
  if (isCustomError(error) || (error instanceof Error && reported.has(error))) return;
  if (error instanceof Error) reported.add(error);
  logException(error);
}

export function setLogContext({ email, corporateId }: { email: string; corporateId?: string }): void {
  if (!isReporting()) return;
  crashReports.setUser({ email });
  crashReports.setExtra('corporateId', corporateId);
}

export function clearLogContext(): void {
  if (!isReporting()) return;
  // Null overwrites what `setLogContext` stored; otherwise later reports would still carry the
  // previous customer's email and company.
  crashReports.setUser(null);
  crashReports.setExtra('corporateId', null);
}

export function setupAppsFlyer(): void {
  if (SETTINGS.ENABLE_APPSFLYER === 'true') startAttribution();
}
