/*
 * Asks for the e-mail address, the second step of the sign-up, and keeps it in the signup slice.
 * useSavingForm checks the input against SCHEMA, and both the button and the keyboard's return key
 * run the same submit, which ends in save. The address goes into the store before the navigator
 * moves on, since the password page reads it from there.
 */
import { useFocusEffect } from '@react-navigation/native';
import { Keyboard } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useTrackEventOnce } from '@/business/user/hooks/useTrackEventOnce';
import { selectSignupEmail, setEmail } from '@/business/user/signupSlice';
import { EnumSignupEmailTestIds } from '@/business/user/signupTestIds';
import { EnumTrackedEvents } from '@/core/analytics/EnumTrackedEvents';
import { trackEvent } from '@/core/analytics/trackEvent';
import { t } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Message } from '@/ui/block/Message';
import { FormTextField } from '@/ui/forms/FormTextField';
import { object, string } from '@/ui/forms/schema';
import { useSavingForm } from '@/ui/forms/useSavingForm';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';
import { SignUpPage } from './SignUpPage';

const SCHEMA = object({
  email: string()
    .trim()
    .required(t('screens.signup.email.error.email'))
    .email(t('screens.signup.email.error.format'))
    // Without a dot no e-mail can arrive.
    .matches(/\.[^@.]+$/, t('screens.signup.email.error.format')),
});

export function SignUpEmailScreen({ onFocus, goToNextPage }: StepPageProps) {
  const dispatch = useDispatch();
  // An address saved earlier in this sign-up fills the field again; without one the form starts
  // with an empty text.
  const { control, form, submit, canSubmit } = useSavingForm({
    mode: 'all',
    schema: SCHEMA,
    defaultValues: { email: useSelector(selectSignupEmail) ?? '' },
    save({ email }) {
      dispatch(setEmail(email));
      dispatch(trackEvent(EnumTrackedEvents.EMAIL_FORM_VALIDATED));
      Keyboard.dismiss();
      goToNextPage();
    },
  });
  useFocusEffect(onFocus);
  // isDirty compares with the starting value, so an address that was merely filled in again does
  // not count as a start.
  useTrackEventOnce(form.formState.isDirty, EnumTrackedEvents.EMAIL_FORM_STARTED);

  return (
    <SignUpPage title={t('screens.signup.email.title')}>
      <Message withIcon content={t('screens.signup.email.description')} />
      <FormTextField
        control={control}
        name="email"
        label={t('screens.signup.email.form.email')}
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
        returnKeyType="next"
        enablesReturnKeyAutomatically
        onSubmitEditing={submit}
      />
      <Buttons.Primary
        label={t('screens.signup.email.submitButton')}
        withoutSpacing
        disabled={!canSubmit}
        onPress={submit}
        testID={EnumSignupEmailTestIds.validateBtn}
      />
    </SignUpPage>
  );
}
