/*
 * Draws the two fields that both forms for a new beneficiary begin with. Values, rules and errors
 * belong to the caller's form, which comes in as `form`. The name's key leads on to the IBAN; what
 * follows the IBAN is the caller's choice.
 */
import type { ReactElement } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { View } from 'react-native';
import { IBAN_MASK } from '@/business/bank/beneficiaries/beneficiariesConstants';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { FormTextField } from '@/ui/forms/FormTextField';

export type BeneficiaryValues = { nameAccount: string; iban: string };

type BeneficiaryFieldsProps = {
  form: UseFormReturn<BeneficiaryValues>;
  /** At the right of the IBAN. */
  ibanElement?: ReactElement;
  /**
   * Changes only the key's look. What the key does is `onSubmitIban`, so the two must be chosen
   * together: "next" with a move to another field, "done" with a submit.
   */
  ibanReturnKey: 'next' | 'done';
  onSubmitIban: () => void;
};

/** Name and IBAN of a new beneficiary. */
export function BeneficiaryFields({
  form,
  ibanElement,
  ibanReturnKey,
  onSubmitIban,
}: BeneficiaryFieldsProps) {
  const { t } = useTranslation();
  // With `submitBehavior` the name keeps the focus until `setFocus` moves it, so the keyboard
  // doesn't close in between. The `zIndex` lifts this block above its later siblings, which would
  // otherwise cover what sticks out of the IBAN field.
  return (
    <View style={{ zIndex: 1, gap: scaleUsingHeight(8) }}>
      <FormTextField
        control={form.control}
        name="nameAccount"
        label={t('screens.addBeneficiary.nameAccount')}
        isErrorShownWhenEmpty={false}
        autoCapitalize="words"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => form.setFocus('iban')}
      />
      <FormTextField
        control={form.control}
        name="iban"
        label={t('screens.addBeneficiary.iban')}
        isErrorShownWhenEmpty={false}
        mask={IBAN_MASK}
        autoCapitalize="characters"
        autoCorrect={false}
        returnKeyType={ibanReturnKey}
        rightElement={ibanElement}
        visibleOverflow
        onSubmitEditing={onSubmitIban}
      />
    </View>
  );
}
