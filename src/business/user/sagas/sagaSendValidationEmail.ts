import { call, put } from 'redux-saga/effects';
import { UserApi } from '@/business/user/UserApi';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { I18n } from '@/core/texts/I18n';

export function* sagaSendValidationEmail() {
  yield call(UserApi.sendValidationEmail);
  const title = I18n.t('screens.signup.validateAccount.successBanner');
  yield put(setAlertMessage({ title, type: EnumTypeAlert.Success }));
}
