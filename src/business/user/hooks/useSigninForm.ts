/*
 * Runs the sign-in with a password, from the form's fields to the screen that follows. A submit
 * waits for the phone's identity, validates the fields, hands them to the store and dispatches
 * signIn; the result then goes to handleSignin. The form and handleSignin are also returned for
 * useBiometricsSignin, so that both ways of signing in share one form and one ending.
 */
import { yupResolver } from '@hookform/resolvers/yup';
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useForm } from 'react-hook-form';
import { useDispatch, useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { emailSchema } from '@/business/user/emailSchema';
import { fillSignInForm } from '@/business/user/formsSlice';
import { useHandleSignin } from '@/business/user/hooks/useHandleSignin';
import type { useThisPhone } from '@/business/user/hooks/useThisPhone';
import type { SignInResult } from '@/business/user/sagas/sagaSignInAndLoadUserData';
import { signIn } from '@/business/user/userActions';
import { SIGNIN_ERRORS } from '@/business/user/userConstants';
import { selectSignInForm } from '@/business/user/userSelectors';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { useFirebaseLogEvent } from '@/core/analytics/useFirebaseLogEvent';
import { useAsync } from '@/core/sagas/useAsync';
import { useDispatchPromise } from '@/core/sagas/useDispatchPromise';
import { t } from '@/core/texts/I18n';
import { SETTINGS } from '@/settings';
import { object, string } from '@/ui/forms/schema';

const SCHEMA = object({
  email: emailSchema,
  password: string().required(),
});

/** The form of the sign-in screen, filled with the last known address, and the sign-in with a password. */
export function useSigninForm(getThisPhone: ReturnType<typeof useThisPhone>) {
  const dispatch = useDispatch();
  const dispatchPromise = useDispatchPromise();
  const navigation = useNavigation<Navigation>();
  const { logFirebaseEvent } = useFirebaseLogEvent();
  const storedValues = useSelector(selectSignInForm);
  const form = useForm({
    mode: 'onChange',
    resolver: yupResolver(SCHEMA),
    defaultValues: storedValues,
  });
  const handleSignin = useHandleSignin(form);

  const { setValue } = form;
  // useForm reads its default values only once, so an address that changes in the store later has
  // to be set by hand. A non-empty default from the settings wins over the stored address.
  useEffect(() => {
    const { SIGNIN_DEFAULT_EMAIL, SIGNIN_DEFAULT_PASSWORD } = SETTINGS;
    setValue('email', SIGNIN_DEFAULT_EMAIL || storedValues.email, { shouldValidate: true });
    if (SIGNIN_DEFAULT_PASSWORD) setValue('password', SIGNIN_DEFAULT_PASSWORD, { shouldValidate: true });
  }, [storedValues, setValue]);

  function showFailure(error: unknown) {
    // An Error turns into text as its name, a colon and its message, so comparing the beginning
    // tests the name whatever the message says.
    const isFailure = (name: string) => String(error).startsWith(name);
    // This failure gets a modal of its own and no alert; the others stay on the screen with an
    // alert.
    if (isFailure(SIGNIN_ERRORS.TOO_MANY_ATTEMPTS)) {
      navigation.navigate('MODAL_SIGNIN_TOO_MANY_ATTEMPTS');
      return;
    }
    const title = isFailure(SIGNIN_ERRORS.INVALID_GRANT)
      ? t('screens.signin.errors.invalid_grant')
      : t('errors.front.unknown_error');
    dispatch(setAlertMessage({ title, type: EnumTypeAlert.Error }));
  }

  async function send() {
    const phone = await getThisPhone();
    // Stays undefined when the schema refuses the values, since handleSubmit then skips the
    // callback. onSuccess takes that as nothing to do.
    let result: SignInResult | undefined;
    // Only now are the values read: they may have changed while the phone was asked.
    await form.handleSubmit(async (values) => {
      dispatch(fillSignInForm(values));
      const { email: username, password } = values;
      result = await dispatchPromise<SignInResult>(signIn({ username, password, ...phone }));
    })();
    return result;
  }

  const [submit, { isLoading, isRunning }] = useAsync(send, {
    async onSuccess(result) {
      if (!result) return;
      // Awaited, so that the event is logged only once handleSignin has finished without an error.
      await handleSignin(result);
      logFirebaseEvent('login_success');
    },
    onError: showFailure,
  });

  return { form, handleSignin, submit, isLoading, isRunning };
}
