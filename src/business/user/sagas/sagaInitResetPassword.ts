import { call, put } from 'redux-saga/effects';
import { UserApi } from '@/business/user/UserApi';
import type { initResetPassword } from '@/business/user/userActions';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { I18n } from '@/core/texts/I18n';

export function* sagaInitResetPassword({ payload }: ReturnType<typeof initResetPassword>) {
  try {
    yield call(UserApi.forgotPassword, payload.email);
  } catch (error) {
    yield put(setAlertMessage({ title: I18n.t('errors.front.unknown_error'), type: EnumTypeAlert.Error }));
    throw error;
  }
  if (payload.successFeedback) {
    const title = I18n.t('screens.resetPassword.confirmEmail.successBanner');
    yield put(setAlertMessage({ title, type: EnumTypeAlert.Success }));
  }
}
