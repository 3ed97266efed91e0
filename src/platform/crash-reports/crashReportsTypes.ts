export type ReportLevel = 'debug' | 'error' | 'critical';

export type ReportContext = {
  tags?: { eventType?: string };
  extra?: Record<string, unknown>;
  level?: ReportLevel;
};

export type CrashReportsOptions = {
  dsn?: string;
  environment: string;
  withRelease: boolean;
  /** Called with all that is about to leave the device; gives back what may leave. */
  clean: <Value>(value: Value) => Value;
};

export type CrashReports = {
  start: (options: CrashReportsOptions) => void;
  captureException: (error: Error, context: ReportContext) => void;
  captureMessage: (message: string, context: ReportContext) => void;
  setUser: (user: { email: string } | null) => void;
  setExtra: (name: string, value: unknown) => void;
  /** Follows the screens shown in this navigation container. */
  followNavigation: (container: unknown) => void;
};
