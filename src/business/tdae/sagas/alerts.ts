import { call, put } from 'redux-saga/effects';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { logUnlessReported } from '@/core/errors/logging';
import { type TextKey, t } from '@/core/texts/I18n';

type Alert = { title: TextKey; message: TextKey };

export const showSuccess = ({ title, message }: Alert) =>
  put(setAlertMessage({ title: t(title), message: t(message), type: EnumTypeAlert.Success }));

function* reportAndShow(error: unknown, { title, message }: Alert) {
  logUnlessReported(error);
  yield put(setAlertMessage({ title: t(title), message: t(message), type: EnumTypeAlert.Error }));
}

/** For a saga whose result is the error that the user has already been told of. */
export const showFailure = (error: unknown, alert: Alert) => call(reportAndShow, error, alert);
