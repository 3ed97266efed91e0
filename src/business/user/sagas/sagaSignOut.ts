import { call, put } from 'redux-saga/effects';
import { UserApi } from '@/business/user/UserApi';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { clearLogContext } from '@/core/errors/logging';
import { resetToSignIn } from '@/core/navigation/navigationHelpers';
import { I18n } from '@/core/texts/I18n';

/** The store is empty already. The phone keeps what the next sign-in without a password needs. */
export function* sagaSignOut() {
  try {
    yield call(resetToSignIn);
    yield call(UserApi.signOut);
    yield call(clearLogContext);
  } catch {
    yield put(setAlertMessage({ title: I18n.t('errors.signout'), type: EnumTypeAlert.Error }));
  }
}
