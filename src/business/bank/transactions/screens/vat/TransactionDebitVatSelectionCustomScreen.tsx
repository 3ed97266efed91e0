/*
 * Lets the VAT lines of one payment be typed in by hand and stores them. The form starts from the
 * VAT already noted on the transaction and is checked by a schema that knows the amount paid.
 * `FormProvider` hands the form to the section with the inputs, while the button outside it calls
 * `submit`. A save dispatches through `updateTransactionVat`, and success leaves both this screen
 * and the one below it.
 */
import { FormProvider } from 'react-hook-form';
import type { ScreenProps } from '@/app/routes/records';
import { TransactionDebitVatSection } from '@/business/bank/transactions/screens/vat/TransactionDebitVatSection';
import { updateTransactionVat } from '@/business/bank/transactions/transactionsActions';
import { createTransactionVatSchemaObject } from '@/business/bank/transactions/transactionVatSchema';
import {
  getTransactionDebitFormFilteredVat,
  getTransactionDebitFormInitialVat,
} from '@/business/bank/transactions/vat';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { KeyboardAwareScrollViewWrapper } from '@/ui/containers/KeyboardAwareScrollViewWrapper';
import { object } from '@/ui/forms/schema';
import { useSavingForm } from '@/ui/forms/useSavingForm';
import { WhitePage } from '@/ui/pages/WhitePage';

/** A payment whose VAT has other rates, or several. */
export function TransactionDebitVatSelectionCustomScreen({
  navigation,
  route: {
    params: { transaction },
  },
}: ScreenProps<'TRANSACTION_VAT_SELECTION_CUSTOM'>) {
  const { t } = useTranslation();
  // The key `vat` has to be the same in the schema, in the default values and in what `save`
  // receives. The schema is built from the transaction because the amount paid is the limit for
  // the sum of the lines.
  const { form, submit, isSaving } = useSavingForm({
    schema: object({ vat: createTransactionVatSchemaObject(transaction) }),
    defaultValues: { vat: getTransactionDebitFormInitialVat(transaction.complementaryInformations?.vat) },
    // The schema accepts a line with neither rate nor amount, so the lines go through the filter
    // before they become the `vat` of the update.
    save: ({ vat }) => updateTransactionVat(transaction, getTransactionDebitFormFilteredVat(vat)),
    // Behind the list of rates, too.
    onSuccess: () => navigation.pop(2),
  });

  return (
    <WhitePage headerSize="large" outsideTabNavigation style={{ alignItems: 'stretch' }}>
      <KeyboardAwareScrollViewWrapper
        contentContainerStyle={{
          justifyContent: 'space-between',
          paddingHorizontal: scaleUsingWidth(16),
          paddingBottom: scaleUsingHeight(24),
        }}
      >
        <FormProvider {...form}>
          <TransactionDebitVatSection transaction={transaction} />
        </FormProvider>
        <Buttons.Primary
          label={t('screens.bankTransaction.transactionDebitVatSelectionCustom.save')}
          withoutSpacing
          noMargin
          disabled={Object.keys(form.formState.errors).length > 0}
          loading={isSaving}
          onPress={submit}
        />
      </KeyboardAwareScrollViewWrapper>
    </WhitePage>
  );
}
