/*
 * Requests a password reset for the given email and, if the action asks for feedback, announces it
 * with a success alert. The alert is put only after the call has returned, so a request that
 * throws never announces success.
 */
import { call, put } from 'redux-saga/effects';
import { UserApi } from '@/business/user/UserApi';
import type { initResetPassword } from '@/business/user/userActions';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { withAlert } from '@/core/sagas/withAlert';
import { I18n } from '@/core/texts/I18n';

export const sagaInitResetPassword = withAlert(
  function* ({ payload }: ReturnType<typeof initResetPassword>) {
    yield call(UserApi.forgotPassword, payload.email);
    if (!payload.successFeedback) return;
    const title = I18n.t('screens.resetPassword.confirmEmail.successBanner');
    yield put(setAlertMessage({ title, type: EnumTypeAlert.Success }));
  },
  { text: 'errors.front.unknown_error' },
);
