/*
 * Asks for first and last name, the first step of the sign-up, and stores both in the signup
 * slice. The selectors give the form its starting values, SCHEMA judges what is typed, and a valid
 * submit runs save, which writes to the store, tracks the event and moves on. The return key does
 * not submit here: it leads from the first field to the second and then closes the keyboard, so
 * the button is the one way on.
 */
import { useFocusEffect } from '@react-navigation/native';
import { Keyboard } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useTrackEventOnce } from '@/business/user/hooks/useTrackEventOnce';
import {
  selectSignupFirstname,
  selectSignupLastname,
  setFirstname,
  setLastname,
} from '@/business/user/signupSlice';
import { EnumSignupNameTestIds } from '@/business/user/signupTestIds';
import { EnumTrackedEvents } from '@/core/analytics/EnumTrackedEvents';
import { trackEvent } from '@/core/analytics/trackEvent';
import { t } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { FormTextField } from '@/ui/forms/FormTextField';
import { regexWithAcceptedCharacters } from '@/ui/forms/inputPatterns';
import { object, string } from '@/ui/forms/schema';
import { useSavingForm } from '@/ui/forms/useSavingForm';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';
import { SignUpPage } from './SignUpPage';

/**
 * Builds the same rule for both names; just the text for an empty field differs. The texts are
 * looked up as the module loads, not at each render.
 */
const name = (missing: string) =>
  string()
    .required(missing)
    .matches(regexWithAcceptedCharacters, t('screens.signup.name.error.specialCharacters'));

const SCHEMA = object({
  firstname: name(t('screens.signup.name.error.firstname')),
  lastname: name(t('screens.signup.name.error.lastname')),
});

export function SignUpNameScreen({ onFocus, goToNextPage }: StepPageProps) {
  const dispatch = useDispatch();
  // A name not given yet becomes an empty text, so the form starts with strings.
  const firstname = useSelector(selectSignupFirstname) ?? '';
  const lastname = useSelector(selectSignupLastname) ?? '';
  const { control, form, submit, canSubmit } = useSavingForm({
    mode: 'all',
    schema: SCHEMA,
    defaultValues: { firstname, lastname },
    // Both names are in the store before the page changes, so a form built anew finds them as its
    // starting values.
    save(names) {
      dispatch(setFirstname(names.firstname));
      dispatch(setLastname(names.lastname));
      dispatch(trackEvent(EnumTrackedEvents.FIRSTNAME_FORM_VALIDATED));
      goToNextPage();
    },
  });
  // onFocus goes in unwrapped, so the effect also runs again when a new function is handed over
  // while the page is in focus.
  useFocusEffect(onFocus);
  useTrackEventOnce(form.formState.isDirty, EnumTrackedEvents.FIRSTNAME_FORM_STARTED);

  return (
    <SignUpPage title={t('screens.signup.name.title')}>
      <Typography.Text
        text={t('screens.signup.name.description')}
        family="MUKTA_REGULAR"
        weight="H4"
        centered
      />
      <FormTextField
        control={control}
        name="firstname"
        label={t('screens.signup.name.form.firstname')}
        autoCapitalize="words"
        autoComplete="given-name"
        returnKeyType="next"
        enablesReturnKeyAutomatically
        submitBehavior="submit"
        onSubmitEditing={() => form.setFocus('lastname')}
      />
      <FormTextField
        control={control}
        name="lastname"
        label={t('screens.signup.name.form.lastname')}
        autoCapitalize="words"
        autoComplete="family-name"
        returnKeyType="next"
        enablesReturnKeyAutomatically
        onSubmitEditing={Keyboard.dismiss}
      />
      <Buttons.Primary
        label={t('common.next')}
        withoutSpacing
        disabled={!canSubmit}
        onPress={submit}
        testID={EnumSignupNameTestIds.validateBtn}
      />
    </SignUpPage>
  );
}
