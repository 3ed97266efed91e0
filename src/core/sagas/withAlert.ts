import { put } from 'redux-saga/effects';
import { alertOf } from '@/core/alerts/alertOf';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { logUnlessReported } from '@/core/errors/logging';
import { type TextKey, t } from '@/core/texts/I18n';

type AlertOptions<Fallback> = {
  /** For a failure that has no text of its own. */
  fallbackText?: TextKey;
  /** The same for whatever has failed. */
  text?: TextKey | { title: TextKey; message: TextKey };
  /** What whoever waits gets then. Unless told otherwise, the failure is a failure for them, too. */
  gives?: (error: unknown) => Fallback;
};

const rethrow = (error: unknown): never => {
  throw error;
};

/** Whoever waits goes on without it. */
export const giveNothing = () => null;

/** Whoever waits gets the error as the result. */
export const giveError = (error: unknown) => error as Error;

function describe(error: unknown, { text, fallbackText }: AlertOptions<unknown>) {
  if (!text) return alertOf(error, fallbackText);
  const { title, message } = typeof text === 'string' ? { title: text } : text;
  return setAlertMessage({ title: t(title), message: message && t(message), type: EnumTypeAlert.Error });
}

/** Makes a saga that tells the user when it fails, and reports what hasn't reported itself. */
export function withAlert<Arguments extends unknown[], Result, Fallback = never>(
  saga: (...args: Arguments) => Generator<unknown, Result>,
  options: AlertOptions<Fallback> = {},
) {
  const { gives = rethrow } = options;
  return function* alerting(...args: Arguments): Generator<unknown, Result | Fallback> {
    try {
      return yield* saga(...args);
    } catch (error) {
      logUnlessReported(error);
      yield put(describe(error, options));
      return gives(error);
    }
  };
}
