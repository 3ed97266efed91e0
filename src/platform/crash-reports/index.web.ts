import type { CrashReports } from './crashReportsTypes';

/** The browser is for development: its console shows what a report would say. */
export const crashReports: CrashReports = {
  start: () => {},
  captureException: (error, context) => console.error(error, context),
  captureMessage: (message, context) => console.error(message, context),
  setUser: () => {},
  setExtra: () => {},
  followNavigation: () => {},
};
