import { put } from 'redux-saga/effects';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { logErrorMessage } from '@/core/errors/logging';
import { t } from '@/core/texts/I18n';

/** Reports what went wrong, and tells the user that it did. */
export function* reportScaFailure(message: string, error: unknown) {
  logErrorMessage(message, { error });
  yield put(setAlertMessage({ title: t('sca.errors.generic'), type: EnumTypeAlert.Error }));
}
