/*
 * Takes a name and an IBAN, and has the bank look up the IBAN before the beneficiary moves on.
 * `submit` leads to `check`, which dispatches the request and waits for its result. That result
 * goes to `onSubmit`, a failure to `explain`, which puts a refusal at the IBAN field and shows an
 * alert for the rest. A scanned IBAN enters through `setIban` and meets the same rules as a typed
 * one.
 */
import { Keyboard, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { fetchIbanValidation } from '@/business/bank/beneficiaries/beneficiariesActions';
import { IbanValidationError } from '@/business/bank/beneficiaries/beneficiariesConstants';
import type { IbanValidation } from '@/business/bank/beneficiaries/beneficiariesTypes';
import { BENEFICIARY_RULES } from '@/business/bank/beneficiaries/beneficiarySchema';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { getErrorCode } from '@/core/errors/getErrorCode';
import { isRefusal } from '@/core/sagas/giveOrder';
import { useDispatchPromise } from '@/core/sagas/useDispatchPromise';
import { t, useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Message } from '@/ui/block/Message';
import { KeyboardAwareScrollViewWrapper } from '@/ui/containers/KeyboardAwareScrollViewWrapper';
import { object } from '@/ui/forms/schema';
import { useSavingForm } from '@/ui/forms/useSavingForm';
import { BeneficiaryFields, type BeneficiaryValues } from './BeneficiaryFields';
import { ScanIbanButton } from './ScanIbanButton';

export type CheckedBeneficiary = BeneficiaryValues & { ibanValidation: IbanValidation };

/**
 * The rule for the BIC is left out: it's a required one, and a form without that field could never
 * become valid.
 */
const { nameAccount, iban } = BENEFICIARY_RULES;
const SCHEMA = object({ nameAccount, iban });

/**
 * Stands outside the component and so uses the imported `t`, not the one of the hook.
 */
function describeRefusal(error: unknown): string {
  // `find` gives back the code itself when it's a known one, otherwise undefined. Then `invalid`
  // steps in, or the key would end in `ibanError.undefined`.
  const code = Object.values(IbanValidationError).find((known) => known === getErrorCode(error));
  return t(`screens.addBeneficiary.ibanError.${code ?? 'invalid'}`);
}

/** A new beneficiary, whose IBAN the bank checks before `onSubmit` gets it. */
export function AddBeneficiaryWithoutBicForm({
  onSubmit,
}: {
  onSubmit: (beneficiary: CheckedBeneficiary) => void;
}) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const dispatchPromise = useDispatchPromise();

  // Gives back the values that were checked: those in the fields may have changed meanwhile.
  async function check(values: BeneficiaryValues): Promise<CheckedBeneficiary> {
    Keyboard.dismiss();
    const action = fetchIbanValidation({ iban: values.iban });
    // When the request fails, the `await` throws, so nothing half checked can reach `onSubmit`.
    return { ...values, ibanValidation: await dispatchPromise<IbanValidation>(action) };
  }
  function explain(error: unknown): void {
    if (isRefusal(error)) {
      // An error set by hand lasts until the field is validated again. With the mode `all` that
      // happens at the next change of the IBAN, so the user can correct it and try once more.
      form.setError('iban', { message: describeRefusal(error) });
      return;
    }
    // Without an answer nothing is wrong with the IBAN, and the button stays.
    const title = t('screens.addBeneficiary.ibanUnchecked.title');
    const message = t('screens.addBeneficiary.ibanUnchecked.message');
    dispatch(setAlertMessage({ title, message, type: EnumTypeAlert.Error }));
  }
  const { form, submit, isSaving, canSubmit } = useSavingForm({
    schema: SCHEMA,
    defaultValues: { nameAccount: '', iban: '' },
    mode: 'all',
    save: check,
    onSuccess: onSubmit,
    onError: explain,
  });
  // By itself `setValue` neither validates nor marks the field as touched. With both options a
  // scanned IBAN is judged at once, as if it had been typed and left.
  const setIban = (scanned: string) =>
    form.setValue('iban', scanned, { shouldValidate: true, shouldTouch: true });

  // The button lies outside the scrolled part and keeps its place while the fields move. The
  // keyboard's "done" at the IBAN calls the same `submit`.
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
