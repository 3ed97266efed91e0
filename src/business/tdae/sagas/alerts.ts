import { put } from 'redux-saga/effects';
import { explainTdaeError } from '@/business/tdae/explainTdaeError';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { type TextKey, t } from '@/core/texts/I18n';

type Alert = { title: TextKey; message: TextKey };

export const showSuccess = ({ title, message }: Alert) =>
  put(setAlertMessage({ title: t(title), message: t(message), type: EnumTypeAlert.Success }));

/** Makes a saga that tells of its failure at once: the tabs lead away from the page that waits for it. */
export const withTdaeAlert = <Arguments extends unknown[], Result>(
  saga: (...args: Arguments) => Generator<unknown, Result>,
) =>
  function* alerting(...args: Arguments): Generator<unknown, Result> {
    try {
      return yield* saga(...args);
    } catch (error) {
      const alert = explainTdaeError(error);
      if (alert) yield put(alert);
      throw error;
    }
  };
