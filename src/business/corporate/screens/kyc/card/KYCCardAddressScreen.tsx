/*
 * Shows the form for the delivery address, saves it and goes to the next page. The state of the
 * form and the saving live in useDeliveryAddressForm; the screen hands parts of it to a memoised
 * group of fields. The button and the return key of the last field end in the same submit. Out of
 * focus the screen draws nothing, but its hooks stay alive and keep the values.
 */
import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { memo, useCallback, useInsertionEffect, useRef } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { KeyboardAwareScrollViewWrapper } from '@/ui/containers/KeyboardAwareScrollViewWrapper';
import { FormTextField } from '@/ui/forms/FormTextField';
import { PageHeading } from '@/ui/pages/PageHeading';
import { MailSent } from '@/ui/pictures/MailSent';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';
import { type AddressForm, LONGEST } from './deliveryAddress';
import { useDeliveryAddressForm } from './useDeliveryAddressForm';

/**
 * The order counts twice: it is the order on the page and the way the return key takes. Each name
 * also needs a length in LONGEST and a label among the texts.
 */
const FIELDS = ['firstName', 'lastName', 'line1', 'line2', 'zipCode', 'city'] as const;

/**
 * These props must keep their identity from one render to the next, or memo saves nothing.
 */
type AddressFieldsProps = Pick<UseFormReturn<AddressForm>, 'control' | 'setFocus' | 'getValues'> & {
  onSubmit: () => void;
};

/** Each field draws itself at a new letter; the others wait until the form can be sent or no longer. */
const AddressFields = memo(function AddressFields({
  control,
  setFocus,
  getValues,
  onSubmit,
}: AddressFieldsProps) {
  // The keyboard opens at line1 only if that is empty when the fields appear. The country can't be
  // edited and stands outside FIELDS, so the return key doesn't stop there.
  const { t } = useTranslation();
  const common = { control, autoCapitalize: 'words', returnKeyType: 'next' } as const;
  return (
    <>
      {FIELDS.map((name, index) => (
        <FormTextField
          {...common}
          key={name}
          name={name}
          label={t(`screens.kyc.card.address.form.${name}`)}
          maxLength={LONGEST[name]}
          withCounter={name !== 'zipCode'}
          staticBottom
          autoFocus={name === 'line1' && !getValues('line1')}
          enablesReturnKeyAutomatically
          submitBehavior="submit"
          onSubmitEditing={() => {
            // From city, at index 5, FIELDS[6] is undefined, and the return key submits.
            const next = FIELDS[index + 1];
            if (next) setFocus(next);
            else onSubmit();
          }}
        />
      ))}
      <FormTextField
        {...common}
        name="country"
        label={t('screens.kyc.card.address.form.country')}
        editable={false}
      />
    </>
  );
});

/** Where the card is to go, the first one as well as a later one. */
export function KYCCardAddressScreen({ onFocus, goToNextPage }: StepPageProps) {
  const { t } = useTranslation();
  useFocusEffect(onFocus);
  const { form, submit, isSaving, canSubmit } = useDeliveryAddressForm(() => goToNextPage());
  // What is stored may break the rules: the press of the button says so.
  const isUntouched = !form.formState.isDirty;
  const latestSubmit = useRef(submit);
  // Without a list of dependencies this runs after each committed render, so the ref holds the
  // submit of the newest one.
  useInsertionEffect(() => {
    latestSubmit.current = submit;
  });
  // Keeps one identity for the life of the screen, which memo needs, and looks up the current
  // submit only when called.
  const submitFromField = useCallback(() => void latestSubmit.current(), []);

  // What was typed outlives the fields: another screen may open over them.
  if (!useIsFocused()) return null;
  // An untouched form leaves the button enabled even if canSubmit is false; after a change,
  // canSubmit alone decides.
  return (
    <KeyboardAwareScrollViewWrapper
      contentContainerStyle={{
        alignItems: 'center',
        padding: scaleUsingWidth(16),
        gap: scaleUsingHeight(8),
      }}
    >
      <MailSent />
      <PageHeading text={t('screens.kyc.card.address.title')} />
      <Typography.Text
        text={t('screens.kyc.card.address.desc')}
        family="MUKTA_REGULAR"
        weight="H4"
        centered
      />
      <AddressFields
        control={form.control}
        setFocus={form.setFocus}
        getValues={form.getValues}
        onSubmit={submitFromField}
      />
      <Buttons.Primary
        label={t('common.next')}
        withoutSpacing
        noMargin
        style={{ alignSelf: 'stretch', marginTop: scaleUsingHeight(8) }}
        disabled={!canSubmit && !isUntouched}
        loading={isSaving}
        onPress={submit}
      />
    </KeyboardAwareScrollViewWrapper>
  );
}
