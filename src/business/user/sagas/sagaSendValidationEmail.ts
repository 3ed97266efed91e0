/*
 * Requests the validation email and puts a success alert once the call has returned. If the call
 * throws, the alert is skipped and the error goes to withAlert.
 */
import { call, put } from 'redux-saga/effects';
import { UserApi } from '@/business/user/UserApi';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { withAlert } from '@/core/sagas/withAlert';
import { I18n } from '@/core/texts/I18n';

export const sagaSendValidationEmail = withAlert(
  function* () {
    yield call(UserApi.sendValidationEmail);
    const title = I18n.t('screens.signup.validateAccount.successBanner');
    yield put(setAlertMessage({ title, type: EnumTypeAlert.Success }));
  },
  { text: 'errors.front.unknown_error' },
);
