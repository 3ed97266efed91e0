import { Keyboard, View } from 'react-native';
import { object } from 'yup';
import { fetchIbanValidation } from '@/business/bank/beneficiaries/beneficiariesActions';
import { IbanValidationError } from '@/business/bank/beneficiaries/beneficiariesConstants';
import type { IbanValidation } from '@/business/bank/beneficiaries/beneficiariesTypes';
import { BENEFICIARY_RULES } from '@/business/bank/beneficiaries/beneficiarySchema';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { CustomError } from '@/core/errors/CustomError';
import { REPLACED, useDispatchPromise } from '@/core/sagas/useDispatchPromise';
import { t, useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Message } from '@/ui/block/Message';
import { KeyboardAwareScrollViewWrapper } from '@/ui/containers/KeyboardAwareScrollViewWrapper';
import { useSavingForm } from '@/ui/forms/useSavingForm';
import { BeneficiaryFields, type BeneficiaryValues } from './BeneficiaryFields';
import { ScanIbanButton } from './ScanIbanButton';

export type CheckedBeneficiary = BeneficiaryValues & { ibanValidation: IbanValidation };

const { nameAccount, iban } = BENEFICIARY_RULES;
const SCHEMA = object({ nameAccount, iban });

/** Puts the bank's refusal below the IBAN. */
function toFieldError(error: unknown): CustomError {
  const { rawData } = error as { rawData?: { error?: { message?: string } } };
  const code = Object.values(IbanValidationError).find((known) => known === rawData?.error?.message);
  return new CustomError({
    data: { iban: t(`screens.addBeneficiary.ibanError.${code ?? 'invalid'}`) },
    log: false,
  });
}

/** A new beneficiary, whose IBAN the bank checks before `onSubmit` gets it. */
export function AddBeneficiaryWithoutBicForm({
  onSubmit,
}: {
  onSubmit: (beneficiary: CheckedBeneficiary) => void;
}) {
  const { t } = useTranslation();
  const dispatchPromise = useDispatchPromise();

  // Gives back the values that were checked: those in the fields may have changed meanwhile.
  async function check(values: BeneficiaryValues): Promise<CheckedBeneficiary> {
    Keyboard.dismiss();
    try {
      const action = fetchIbanValidation({ iban: values.iban });
      return { ...values, ibanValidation: await dispatchPromise<IbanValidation>(action) };
    } catch (error) {
      throw error === REPLACED ? error : toFieldError(error);
    }
  }
  const { form, submit, isSaving, canSubmit } = useSavingForm({
    schema: SCHEMA,
    defaultValues: { nameAccount: '', iban: '' },
    mode: 'all',
    save: check,
    onSuccess: onSubmit,
  });
  const setIban = (scanned: string) =>
    form.setValue('iban', scanned, { shouldValidate: true, shouldTouch: true });

  return (
    <View style={{ flex: 1 }}>
      <KeyboardAwareScrollViewWrapper
        contentContainerStyle={{ padding: scaleUsingWidth(16), gap: scaleUsingHeight(16) }}
      >
        <BeneficiaryFields
          form={form}
          ibanElement={<ScanIbanButton setIban={setIban} />}
          ibanReturnKey="done"
          onSubmitIban={submit}
        />
        <Message withIcon content={t('screens.addBeneficiary.infos')} />
      </KeyboardAwareScrollViewWrapper>
      <View style={{ padding: scaleUsingWidth(16) }}>
        <Buttons.Primary
          label={t('common.next')}
          withoutSpacing
          noMargin
          disabled={!canSubmit}
          loading={isSaving}
          onPress={submit}
        />
      </View>
    </View>
  );
}
