/*
 * Shows the sign-in form with email and password, and a biometric button when that way is
 * available. Both ways share one form and one getThisPhone, and their loading states are merged so
 * that one holds back the other. The screen also hides the splash once the update check is over,
 * and offers a sheet with password reset and support. The sign-in itself is done by the hooks;
 * this component connects them to the fields and buttons.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { ScreenProps } from '@/app/routes/records';
import { PageTitle } from '@/business/user/components/PageTitle';
import { fillSignInForm } from '@/business/user/formsSlice';
import { useAbandonSignIn } from '@/business/user/hooks/useAbandonSignIn';
import { useBiometricsSignin } from '@/business/user/hooks/useBiometricsSignin';
import { useSigninForm } from '@/business/user/hooks/useSigninForm';
import { useThisPhone } from '@/business/user/hooks/useThisPhone';
import { useFirebaseLogEvent } from '@/core/analytics/useFirebaseLogEvent';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { selectIsCheckingUpdate } from '@/core/updates/updateAvailableSlice';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { hideSplash } from '@/platform/splash';
import { KeyboardAwareScrollViewWrapper } from '@/ui/containers/KeyboardAwareScrollViewWrapper';
import { FormTextField } from '@/ui/forms/FormTextField';
import { Email } from '@/ui/icons/Email';
import { Fingerprint } from '@/ui/icons/Fingerprint';
import { LockPad } from '@/ui/icons/LockPad';
import { useChoiceSheet } from '@/ui/modals/useChoiceSheet';
import { WhitePage } from '@/ui/pages/WhitePage';
import { WordMark } from '@/ui/pictures/WordMark';

/**
 * Shared by both text fields. It is spread first, so a prop written after it in a field would win.
 */
const FIELD = { autoCapitalize: 'none', autoComplete: 'off', enablesReturnKeyAutomatically: true } as const;

export function SignInEmailScreen({ navigation, route }: ScreenProps<'SIGNIN_EMAIL'>) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const showSheet = useChoiceSheet();
  // Used when the email field gets the focus: login_started is logged only as long as the form
  // doesn't count that field as touched.
  const { logFirebaseEvent } = useFirebaseLogEvent();
  // First: what is being asked of the phone would be forgotten with the user.
  useAbandonSignIn(() => isRunning() || biometrics.isRunning());
  const getThisPhone = useThisPhone();
  // The callback given to useAbandonSignIn above reads isRunning and biometrics, which are only
  // declared from here on. It may therefore run after this render has passed them, but not during
  // the hook call itself.
  const { form, handleSignin, submit, isLoading, isRunning } = useSigninForm(getThisPhone);
  // Gets the same form and handleSignin as the password way, so both end in one sign-in routine.
  // Opening the screen without params counts as not coming from a sign-out.
  const biometrics = useBiometricsSignin({
    form,
    handleSignin,
    getThisPhone,
    isLogOut: Boolean(route.params?.isLogOut),
  });
  // True while either way is running. The biometric button is then disabled, the login button
  // shows that it is loading, and the keyboard's submit key on the password field does nothing.
  const isSigningIn = isLoading || biometrics.isLoading;
  const isCheckingUpdate = useSelector(selectIsCheckingUpdate);
  useEffect(() => {
    // No timer starts while the check runs, so the splash stays. When the flag turns false the
    // effect runs again, and the 500 ms count from that moment.
    if (isCheckingUpdate) return;
    // The landing screen goes first, and is not to be seen on the way here.
    const timer = setTimeout(hideSplash, 500);
    // If the screen goes away or a new check begins within the 500 ms, the pending call is
    // dropped.
    return () => clearTimeout(timer);
  }, [isCheckingUpdate]);

  function resetPassword() {
    // Stored before navigating, so what was typed is already in the store when the modal opens.
    dispatch(fillSignInForm(form.getValues()));
    navigation.navigate('MODAL_RESET_PASSWORD_EMAIL');
  }
  // Each entry carries its own action, so a new kind of help needs only another entry here; the
  // cancel label is passed separately and has no action.
  const offerHelp = () =>
    showSheet(
      [
        { label: t('screens.signin.forgotten'), run: resetPassword },
        { label: t('common.needHelp'), run: () => navigation.navigate('MODAL_CONTACT_SUPPORT') },
      ],
      t('common.cancel'),
    );

  return (
    <KeyboardAwareScrollViewWrapper scrollEnabled={false} enableAutomaticScroll={false}>
      <WhitePage
        outsideTabNavigation
        headerSize="large"
        style={{ paddingHorizontal: scaleUsingWidth(24), paddingBottom: scaleUsingHeight(24) }}
      >
        <WordMark size={32} />
        <PageTitle text={t('screens.signin.signIn')} />
        <FormTextField
          {...FIELD}
          control={form.control}
          name="email"
          label={t('screens.signup.infos.form.email')}
          isErrorShownWhenEmpty={false}
          icon={{ component: Email, size: 22 }}
          keyboardType="email-address"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => form.setFocus('password')}
          onFocus={() => form.getFieldState('email').isTouched || logFirebaseEvent('login_started')}
        />
        <FormTextField
          {...FIELD}
          control={form.control}
          name="password"
          label={t('screens.signup.infos.form.password')}
          isErrorShownWhenEmpty={false}
          icon={{ component: LockPad, size: 22 }}
          isPassword
          returnKeyType="next"
          onSubmitEditing={() => isSigningIn || submit()}
        />
        {biometrics.isAvailable && (
          <Buttons.Icon
            icon={<Fingerprint size={32} color={THEME.primary.default} />}
            label={t('screens.biometrics.title')}
            disabled={isSigningIn}
            onPress={biometrics.signIn}
            style={{ marginTop: scaleUsingHeight(16) }}
          />
        )}
        <Buttons.Ternary
          label={t('screens.signin.connectProblem')}
          onPress={offerHelp}
          testID="ConnexionHelpButton"
        />
        <Buttons.Primary
          label={t('screens.signin.login')}
          withoutSpacing
          style={{ alignSelf: 'stretch' }}
          loading={isSigningIn}
          disabled={!form.formState.isValid}
          onPress={submit}
          testID="signInBtn"
        />
      </WhitePage>
    </KeyboardAwareScrollViewWrapper>
  );
}
