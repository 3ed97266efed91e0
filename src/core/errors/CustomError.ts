import { logError } from '@/core/errors/logging';
import type { ReportLevel } from '@/platform/crash-reports/crashReportsTypes';

type ErrorRecord = Record<string, unknown>;

export type CustomErrorOptions = {
  /** As a rule a key of the catalogue, or an error code of the server. */
  message?: string;
  data?: ErrorRecord;
  overrideName?: string;
  level?: ReportLevel;
  /** False for an error that is part of normal life and needs no report. */
  log?: boolean;
  rawData?: ErrorRecord;
  response?: { status?: number; data?: unknown };
};

/** The one error type of the application. It reports itself when it is built. */
export class CustomError extends Error {
  originalName?: string;
  data?: ErrorRecord;
  /** Body of a failed reply. */
  rawData?: ErrorRecord;
  response?: { status?: number; data?: unknown };
  level: ReportLevel;
  log: boolean;

  constructor({
    message = '',
    data,
    overrideName,
    level = 'error',
    log = true,
    rawData,
    response,
  }: CustomErrorOptions = {}) {
    super(message);
    this.name = 'Error';
    this.data = data;
    this.rawData = rawData;
    this.response = response;
    if (overrideName) {
      this.originalName = this.name;
      this.name = overrideName;
    }
    this.level = level;
    this.log = log;
    if (log) logError(this);
  }

  is404(): boolean {
    return this.status() === 404;
  }

  status(): number | undefined {
    const body = this.rawData as { error?: { statusCode?: number } } | undefined;
    return body?.error?.statusCode || this.response?.status;
  }
}
