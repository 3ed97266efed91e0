import { call, put, race, take } from 'redux-saga/effects';
import { UserApi } from '@/business/user/UserApi';
import { signIn, signInWithBiometrics, signUp } from '@/business/user/userActions';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { clearLogContext } from '@/core/errors/logging';
import { resetToSignIn } from '@/core/navigation/navigationHelpers';
import { I18n } from '@/core/texts/I18n';

/** The store is empty already. The phone keeps what the next sign-in without a password needs. */
export function* sagaSignOut() {
  try {
    yield call(resetToSignIn);
    // How the call ends is nothing to whoever signs in meanwhile.
    yield race([call(UserApi.signOut), take([signIn.type, signInWithBiometrics.type, signUp.type])]);
    yield call(clearLogContext);
  } catch {
    yield put(setAlertMessage({ title: I18n.t('errors.signout'), type: EnumTypeAlert.Error }));
  }
}
