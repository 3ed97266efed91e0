import { useNavigation } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { signUp } from '@/business/user/userActions';
import { INVALID_SIGNUP_ERROR } from '@/business/user/userConstants';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { logErrorMessage } from '@/core/errors/logging';
import { useAsync } from '@/core/sagas/useAsync';
import { useTranslation } from '@/core/texts/I18n';

/** Creates the account from what the sign-up has gathered, and leads to the step that follows from the outcome. */
export function useCreateUser() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const navigation = useNavigation<Navigation>();

  function handleError(error: unknown) {
    const { name } = error as Error;
    if (name === INVALID_SIGNUP_ERROR) {
      const title = t('screens.signup.infos.form.error.emailAlreadyExist');
      dispatch(setAlertMessage({ title, type: EnumTypeAlert.Error }));
      navigation.navigate('SIGN_UP_EMAIL');
      return;
    }
    logErrorMessage(name || 'Signup Error', { error }, 'critical');
    navigation.navigate('MODAL_TECHNICAL_ERROR');
  }

  return useAsync(signUp, {
    // Nothing leads back to the password of an account that exists.
    onSuccess: () => navigation.reset({ index: 0, routes: [{ name: 'SIGN_UP_VALIDATION' }] }),
    onError: handleError,
  });
}
