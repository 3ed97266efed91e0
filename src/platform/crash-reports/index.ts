/*
 * Sends errors, messages and traces to Sentry from a phone. `start` has to come first: it sets up
 * the client and creates the navigation integration, which `followNavigation` then ties to a
 * container. Before that, `followNavigation` does nothing.
 */
import * as Application from 'expo-application';
import type { CrashReports, ReportLevel } from './crashReportsTypes';

type Sentry = typeof import('@sentry/react-native');

// The vendor's package is heavy: it loads with the first call, and nothing calls while reports are off.
const sentry = (): Sentry => require('@sentry/react-native');

/**
 * Sentry's own word for the gravest level is "fatal"; a missing level stays undefined.
 */
const SEVERITIES = { debug: 'debug', error: 'error', critical: 'fatal' } as const;
const severity = (level?: ReportLevel) => level && SEVERITIES[level];

let navigation: ReturnType<Sentry['reactNavigationIntegration']> | undefined;

export const crashReports: CrashReports = {
  start({ dsn, environment, withRelease, clean }) {
    const { init, reactNavigationIntegration, reactNativeTracingIntegration } = sentry();
    navigation = reactNavigationIntegration();
    const { applicationId, nativeApplicationVersion, nativeBuildVersion } = Application;
    const release = withRelease && {
      release: `${applicationId}@${nativeApplicationVersion}+${nativeBuildVersion}`,
      dist: nativeBuildVersion ?? undefined,
    };
    // Events, transactions and breadcrumbs have separate hooks, so `clean` has to be given to
    // each. One trace in five is sampled.
    init({
      dsn,
      environment,
      tracesSampleRate: 0.2,
      tracePropagationTargets: [/^https:\/\//, /^\//],
      integrations: [reactNativeTracingIntegration(), navigation],
      beforeSend: clean,
      beforeSendTransaction: clean,
      beforeBreadcrumb: clean,
      ...release,
    });
  },
  captureException(error, { level, ...context }) {
    sentry().captureException(error, { ...context, level: severity(level) });
  },
  captureMessage(message, { level, ...context }) {
    sentry().captureMessage(message, { ...context, level: severity(level) });
  },
  setUser: (user) => sentry().setUser(user),
  setExtra: (name, value) => sentry().setExtra(name, value),
  followNavigation: (container) => navigation?.registerNavigationContainer(container),
};
