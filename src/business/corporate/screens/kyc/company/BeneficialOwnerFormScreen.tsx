/*
 * Shows a form for one beneficial owner and hands the result to the `updateBO` function from the
 * route's params, not to the store. An owner in the params fills the fields for a change, and
 * without one they start empty. The submit button follows the form's rules, except for an owner
 * who has not been touched yet. The form's state lives in the screen and the fields are drawn just
 * while it has focus.
 */
import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { Keyboard } from 'react-native';
import type { Navigation, ScreenProps } from '@/app/routes/records';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { type TextKey, t } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { KeyboardAwareScrollViewWrapper } from '@/ui/containers/KeyboardAwareScrollViewWrapper';
import { FormTextField } from '@/ui/forms/FormTextField';
import { regexForDateYear, regexWithAcceptedCharacters } from '@/ui/forms/inputPatterns';
import { nameRule, object } from '@/ui/forms/schema';
import { useSavingForm } from '@/ui/forms/useSavingForm';
import { Calendar } from '@/ui/icons/Calendar';
import { User } from '@/ui/icons/User';
import { PageHeading } from '@/ui/pages/PageHeading';
import { AddBeneficiary } from '@/ui/pictures/AddBeneficiary';

const TEXTS = 'screens.kyc.company.beneficialOwner';

/**
 * Gives a field two messages, `missing` for an empty value and `error` for one that breaks the
 * pattern. Leaving empty strings out of the pattern keeps the second from showing in place of the
 * first.
 */
const rule = (pattern: RegExp, error: TextKey, missing: TextKey) =>
  nameRule(t(missing)).matches(pattern, { message: t(error), excludeEmptyString: true });

/**
 * The keys have to match the `name` of each text field and the default values. They are written in
 * lower case, unlike those of the owner's record, so `save` translates them.
 */
const schema = object({
  firstname: rule(
    regexWithAcceptedCharacters,
    `${TEXTS}.form.error.specialCharacters`,
    `${TEXTS}.form.error.firstname`,
  ),
  lastname: rule(
    regexWithAcceptedCharacters,
    `${TEXTS}.form.error.specialCharacters`,
    `${TEXTS}.form.error.lastname`,
  ),
  birthdate: rule(
    regexForDateYear,
    `${TEXTS}.form.error.birthdateYearFormat`,
    `${TEXTS}.form.error.birthdate`,
  ),
});

/**
 * Spread first into each field, so a prop written after it wins. `as const` keeps the values as
 * literals, which the props of a text input ask for.
 */
const FIELD = {
  autoCapitalize: 'words',
  returnKeyType: 'next',
  enablesReturnKeyAutomatically: true,
} as const;

/** Adds an owner to the list, or changes one. */
export function BeneficialOwnerFormScreen() {
  const navigation = useNavigation<Navigation>();
  const { params } = useRoute<ScreenProps<'KYC_COMPANY_BENEFICIAL_OWNER'>['route']>();
  // `position` is not used here but handed back with the result, so the caller knows which entry
  // is meant.
  const { updateBO, selectedBeneficialOwner: owner, position } = params;
  // The default values count as untouched, so an owner opened for a change is not dirty until a
  // field differs from them.
  const { form, control, submit, canSubmit } = useSavingForm({
    schema,
    defaultValues: {
      firstname: owner?.firstName ?? '',
      lastname: owner?.lastName ?? '',
      birthdate: owner?.birthdate ?? '',
    },
    // The list is updated before the screen closes, so the page beneath has the new entry when it
    // shows again.
    save: ({ firstname, lastname, birthdate }) => {
      updateBO({ firstName: firstname, lastName: lastname, birthdate }, position);
      navigation.goBack();
    },
  });
  // What is stored may break the rules: the press of the button says so.
  const isUntouched = Boolean(owner) && !form.formState.isDirty;

  // What was typed outlives the fields: another screen may open over them.
  if (!useIsFocused()) return null;
  // The early return above comes after the hooks, so their order is the same with and without
  // focus. On return the fields are mounted anew and the first one takes the focus again.
  return (
    <KeyboardAwareScrollViewWrapper
      contentContainerStyle={{
        alignItems: 'center',
        padding: scaleUsingWidth(16),
        gap: scaleUsingHeight(8),
      }}
    >
      <AddBeneficiary />
      <PageHeading text={t(`${TEXTS}.header.title`)} />
      <FormTextField
        {...FIELD}
        control={control}
        name="firstname"
        label={t(`${TEXTS}.form.firstname`)}
        icon={{ component: User, size: 22 }}
        autoFocus
        submitBehavior="submit"
        onSubmitEditing={() => form.setFocus('lastname')}
      />
      <FormTextField
        {...FIELD}
        control={control}
        name="lastname"
        label={t(`${TEXTS}.form.lastname`)}
        icon={{ component: User, size: 22 }}
        submitBehavior="submit"
        onSubmitEditing={() => form.setFocus('birthdate')}
      />
      <FormTextField
        {...FIELD}
        control={control}
        name="birthdate"
        label={t(`${TEXTS}.form.birthdate`)}
        icon={{ component: Calendar, size: 22 }}
        onSubmitEditing={Keyboard.dismiss}
      />
      <Buttons.Primary
        label={t('common.validate')}
        withoutSpacing
        noMargin
        style={{ alignSelf: 'stretch', marginTop: 'auto' }}
        disabled={!canSubmit && !isUntouched}
        onPress={submit}
      />
    </KeyboardAwareScrollViewWrapper>
  );
}
