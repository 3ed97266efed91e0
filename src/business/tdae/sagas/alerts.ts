import { put, select } from 'redux-saga/effects';
import { explainTdaeError } from '@/business/tdae/explainTdaeError';
import { TDAEStatus, TdaeErrorTypes } from '@/business/tdae/tdaeConstants';
import { selectTdaeCorporateInfo } from '@/business/tdae/tdaeSelectors';
import { setTdaeInformation } from '@/business/tdae/tdaeSlice';
import type { TdaeCorporateInfo } from '@/business/tdae/tdaeTypes';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { getErrorCode } from '@/core/errors/getErrorCode';
import { type TextKey, t } from '@/core/texts/I18n';

type Alert = { title: TextKey; message: TextKey };

export const showSuccess = ({ title, message }: Alert) =>
  put(setAlertMessage({ title: t(title), message: t(message), type: EnumTypeAlert.Success }));

/** Otherwise the home would go on asking for declarations that nobody takes, and not for a new mandate. */
function* endMandate() {
  const information: TdaeCorporateInfo | null | undefined = yield select(selectTdaeCorporateInfo);
  if (information) yield put(setTdaeInformation({ ...information, status: TDAEStatus.Refused }));
}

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
      if (getErrorCode(error) === TdaeErrorTypes.TDAE_UNKNOWN_MANDATE) yield* endMandate();
      throw error;
    }
  };
