/*
 * Asks for a name, an IBAN and a BIC, and hands them straight to `onSubmit`. `BeneficiaryFields`
 * draws the first two and the BIC follows below, all three on the one form that `useSavingForm`
 * builds from `SCHEMA`. The button and the hook's `save` are the only way out.
 */
import type { UseFormReturn } from 'react-hook-form';
import { View } from 'react-native';
import { BIC_MASK } from '@/business/bank/beneficiaries/beneficiariesConstants';
import { BENEFICIARY_RULES } from '@/business/bank/beneficiaries/beneficiarySchema';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Message } from '@/ui/block/Message';
import { FormTextField } from '@/ui/forms/FormTextField';
import { object } from '@/ui/forms/schema';
import { useSavingForm } from '@/ui/forms/useSavingForm';
import { BeneficiaryFields, type BeneficiaryValues } from './BeneficiaryFields';

type ValuesWithBic = BeneficiaryValues & { bic: string };

const SCHEMA = object(BENEFICIARY_RULES);

/** A new beneficiary with the BIC of its bank, which nobody is asked for. */
export function AddBeneficiaryForm({ onSubmit }: { onSubmit: (values: ValuesWithBic) => void }) {
  const { t } = useTranslation();
  const { form, submit, canSubmit } = useSavingForm({
    schema: SCHEMA,
    defaultValues: { nameAccount: '', iban: '', bic: '' },
    mode: 'all',
    // The rules test a copy in capitals and so accept small letters too. The values are therefore
    // raised here: a typed `fr76` leaves as `FR76`.
    save({ nameAccount, iban, bic }) {
      onSubmit({ nameAccount, iban: iban.toUpperCase(), bic: bic.toUpperCase() });
    },
  });
  // The cast is needed because the shared fields are typed for a form of name and IBAN alone. It
  // holds as long as this form has fields of those same two names.
  return (
    <View style={{ padding: scaleUsingWidth(16), gap: scaleUsingHeight(8) }}>
      <BeneficiaryFields
        form={form as unknown as UseFormReturn<BeneficiaryValues>}
        ibanReturnKey="next"
        onSubmitIban={() => form.setFocus('bic')}
      />
      <FormTextField
        control={form.control}
        name="bic"
        label={t('screens.addBeneficiary.bic')}
        isErrorShownWhenEmpty={false}
        mask={BIC_MASK}
        autoCapitalize="characters"
        autoCorrect={false}
        returnKeyType="done"
      />
      <Message withIcon content={t('screens.addBeneficiary.infos')} />
      <Buttons.Primary
        label={t('common.next')}
        withoutSpacing
        noMargin
        disabled={!canSubmit}
        onPress={submit}
        style={{ marginTop: scaleUsingHeight(16) }}
      />
    </View>
  );
}
