/*
 * Takes the password and the consents, then has the account created. The earlier steps left names
 * and address in the signup slice; save adds the password and the choice on commercial
 * solicitation, and only then calls createUser. The terms are held outside the form, so the button
 * asks for both a valid form and the tick. While the creation runs, the button shows that it is
 * loading, and useNoWayBack gets the same state.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useState } from 'react';
import { Controller } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { fillSignInForm } from '@/business/user/formsSlice';
import { useCreateUser } from '@/business/user/hooks/useCreateUser';
import { useTrackEventOnce } from '@/business/user/hooks/useTrackEventOnce';
import { selectSignup, setPassword, setUserAcceptsCommercialSolicitation } from '@/business/user/signupSlice';
import { EnumSignupPasswordTestIds } from '@/business/user/signupTestIds';
import { EnumTrackedEvents } from '@/core/analytics/EnumTrackedEvents';
import { trackEvent } from '@/core/analytics/trackEvent';
import { BRAND_CONFIG } from '@/core/brand/brandConfig';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { t } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Message } from '@/ui/block/Message';
import { CheckboxWithLabel } from '@/ui/forms/CheckboxWithLabel';
import { FormTextField } from '@/ui/forms/FormTextField';
import { boolean, object, string } from '@/ui/forms/schema';
import { useSavingForm } from '@/ui/forms/useSavingForm';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';
import { CommercialSolicitationLabel } from './CommercialSolicitationLabel';
import { PASSWORD_PATTERN } from './passwordNorms';
import { SignUpPage } from './SignUpPage';
import { TermsLabel } from './TermsLabel';
import { VerifyNormPassword } from './VerifyNormPassword';

/**
 * Read once as the module loads. Where the opt-in is not displayed, its form field keeps the
 * default, and false is what save stores.
 */
const { shouldDisplayOperatedBy, shouldDisplayCommercialSolicitationOptin } = BRAND_CONFIG.signupConfig;

/**
 * The pattern alone decides whether the password is valid. VerifyNormPassword only gives hints and
 * is stricter on the length: Soleil-é1 is accepted here while the hint still names the length.
 */
const SCHEMA = object({
  password: string()
    .required(t('screens.signup.password.error.password'))
    .matches(PASSWORD_PATTERN, t('screens.signup.password.error.format')),
  userAcceptsCommercialSolicitation: boolean().required(),
});

/** The last thing to tell: submitted, the account is created. */
export function SignUpPasswordScreen({ onFocus }: StepPageProps) {
  const dispatch = useDispatch();
  // The password is read to fill the field again after a failed attempt, the address to prepare
  // the sign-in form.
  const signup = useSelector(selectSignup);
  // Nothing on this page calls goToNextPage: save ends with createUser, and moving on is not done
  // here.
  const [createUser, creating] = useCreateUser();
  // Leaving is held up while the request is under way; a press on the header's back button then
  // changes nothing.
  useNoWayBack(creating);
  // No part of the schema, so canSubmit knows nothing of it. It isn't stored either: a page
  // mounted anew starts without the tick.
  const [hasAcceptedTerms, setHasAcceptedTerms] = useState(false);
  const { control, form, submit, canSubmit } = useSavingForm({
    mode: 'all',
    schema: SCHEMA,
    defaultValues: { password: signup.password ?? '', userAcceptsCommercialSolicitation: false },
    // createUser takes no arguments, so the dispatches have to come before it. The sign-in form
    // gets the address now as well, with null turned into undefined.
    save({ password, userAcceptsCommercialSolicitation }) {
      dispatch(setPassword(password));
      dispatch(setUserAcceptsCommercialSolicitation(userAcceptsCommercialSolicitation));
      dispatch(trackEvent(EnumTrackedEvents.PASSWORD_FORM_VALIDATED));
      dispatch(fillSignInForm({ email: signup.email ?? undefined }));
      return createUser();
    },
  });
  // watch renders the page again at each change of the password, which keeps the hints in step
  // with the typing.
  const { formState, watch } = form;
  useFocusEffect(onFocus);
  useTrackEventOnce(formState.isDirty, EnumTrackedEvents.PASSWORD_FORM_STARTED);

  return (
    <SignUpPage title={t('screens.signup.password.title')}>
      <Message withIcon variant="important" content={t('screens.signup.password.description')} />
      <FormTextField
        control={control}
        name="password"
        label={t('screens.signup.password.form.password')}
        isPassword
        withLegend={false}
        autoCapitalize="none"
        autoComplete="new-password"
        enablesReturnKeyAutomatically
        onSubmitEditing={Keyboard.dismiss}
      />
      <VerifyNormPassword
        password={watch('password')}
        displayError={formState.isDirty || Boolean(formState.touchedFields.password)}
      />
      {shouldDisplayOperatedBy && (
        <Message withIcon content={t('screens.signup.password.operatedBy', { defaultValue: '' })} />
      )}
      <Message
        variant="important"
        content={
          <CheckboxWithLabel
            label={TermsLabel}
            value={hasAcceptedTerms}
            onChange={setHasAcceptedTerms}
            style={{ paddingBottom: 0 }}
            testID={EnumSignupPasswordTestIds.checkTermsBtn}
          />
        }
      />
      {shouldDisplayCommercialSolicitationOptin && (
        <Controller
          control={control}
          name="userAcceptsCommercialSolicitation"
          render={({ field: { value, onChange } }) => (
            <Message
              variant="important"
              content={
                <CheckboxWithLabel
                  label={CommercialSolicitationLabel}
                  value={value}
                  onChange={onChange}
                  style={{ paddingBottom: 0 }}
                />
              }
            />
          )}
        />
      )}
      <Buttons.Primary
        label={t('screens.signup.password.cta')}
        withoutSpacing
        disabled={!canSubmit || !hasAcceptedTerms}
        loading={creating.isLoading}
        onPress={submit}
        testID={EnumSignupPasswordTestIds.validateBtn}
      />
    </SignUpPage>
  );
}
