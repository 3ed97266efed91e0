/*
 * Shows what was read on a receipt in a form, lets it be corrected and sends it for validation.
 * The route's params fill the form, the VAT section reaches it through FormProvider, and the
 * category goes through props. The form's receiptUri decides what is seen: with it, the picture,
 * the fields and the button; without it, a small modal with just the empty place for a new scan.
 * The form is keyed by the attachment's id, so another reading starts it afresh.
 */
import { useEffect } from 'react';
import { FormProvider, useWatch } from 'react-hook-form';
import { useDispatch } from 'react-redux';
import type { ScreenProps } from '@/app/routes/records';
import { TransactionDebitVatSection } from '@/business/bank/transactions/screens/vat/TransactionDebitVatSection';
import { validateTransactionAttachment } from '@/business/bank/transactions/transactionsActions';
import {
  EnumTransactionDebitCategoryLabel,
  EnumTransactionIndicator,
} from '@/business/bank/transactions/transactionsConstants';
import { createTransactionVatSchemaObject } from '@/business/bank/transactions/transactionVatSchema';
import {
  getTransactionDebitFormFilteredVat,
  getTransactionDebitFormInitialVat,
} from '@/business/bank/transactions/vat';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { KeyboardAwareScrollViewWrapper } from '@/ui/containers/KeyboardAwareScrollViewWrapper';
import { object, string } from '@/ui/forms/schema';
import { useSavingForm } from '@/ui/forms/useSavingForm';
import { Cross } from '@/ui/icons/Cross';
import { EnumModalSize } from '@/ui/modals/EnumModalSize';
import { Modal } from '@/ui/modals/Modal';
import { ModalFooter } from '@/ui/modals/ModalFooter';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { TransactionDebitCategoryInput } from './TransactionDebitCategoryInput';
import { TransactionDebitReceipt } from './TransactionDebitReceipt';
import { TransactionDebitScanReceipt } from './TransactionDebitScanReceipt';

type Props = ScreenProps<'MODAL_TRANSACTION_RECEIPT_VERIFICATION'>;

/** What was read on a receipt, to be corrected and confirmed. */
function ReceiptForm({ navigation, route: { params } }: Props) {
  // The vat here is the reading itself, not the form's. The message that no VAT was found goes by
  // it: it shows for a missing or an empty list, and stays when lines are added by hand.
  const { transaction, transactionAttachmentId, vat, category, receiptUri } = params;
  // Decides both the category's first value and whether its picker shows, so a transaction that
  // isn't a debit is never given a category here that nobody could see or change.
  const isDebit = transaction.type === EnumTransactionIndicator.Debit;
  const { t } = useTranslation();
  const dispatch = useDispatch();
  // A debit without a category that was read starts as OTHER, one with a category keeps it. The
  // VAT is turned into draft lines for the form and filtered again when saved.
  const { form, submit, saving, isSaving, canSubmit } = useSavingForm({
    schema: object({
      vat: createTransactionVatSchemaObject(transaction),
      category: string().oneOf(Object.values(EnumTransactionDebitCategoryLabel)),
      receiptUri: string().required(),
    }),
    defaultValues: {
      vat: getTransactionDebitFormInitialVat(vat),
      category: isDebit ? (category ?? EnumTransactionDebitCategoryLabel.OTHER) : undefined,
      receiptUri,
    },
    // The picture's uri isn't sent: transactionAttachmentId tells which attachment is meant. In
    // the form, the uri serves to show the picture and to make it required.
    save: (values) =>
      validateTransactionAttachment({
        transaction,
        transactionAttachmentId,
        payload: {
          category: values.category,
          attachmentType: transaction.type,
          vat: getTransactionDebitFormFilteredVat(values.vat),
        },
      }),
    // Goes back before the alert is set, so the message is about a form that has been left.
    onSuccess() {
      navigation.goBack();
      const title = t('screens.bankTransaction.accountingEntry.receiptVerification.alert.success.title');
      dispatch(setAlertMessage({ type: EnumTypeAlert.Success, title }));
    },
    // The form stays with all that was corrected, so it can be sent again.
    onError() {
      const title = t('screens.bankTransaction.accountingEntry.receiptVerification.alert.error.title');
      dispatch(setAlertMessage({ type: EnumTypeAlert.Error, title }));
    },
  });
  useNoWayBack(saving);
  // What was read may be wrong: the button and the errors tell so from the start.
  useEffect(() => void form.trigger(), [form.trigger]);
  // Follows all fields, so each change renders this form again; the size, the content and the
  // footer all go by the same receiptUri.
  const current = useWatch({ control: form.control });

  // Clearing the picture resets the whole form, as VAT and category were read from it. In
  // react-hook-form the values given to reset also become the new defaults, so the first reading
  // doesn't come back by a later plain reset. The footer goes too, so nothing can be sent without
  // a picture.
  return (
    <Modal backIcon={Cross} size={current.receiptUri ? EnumModalSize.LARGE : EnumModalSize.MINI}>
      <ModalHeader>
        <Typography.Text
          text={t('screens.bankTransaction.accountingEntry.receiptVerification.title')}
          role="heading"
          family="MUKTA_BOLD"
          weight="H4"
          centered
        />
      </ModalHeader>
      <KeyboardAwareScrollViewWrapper
        enableAutomaticScroll={false}
        contentContainerStyle={{
          justifyContent: current.receiptUri ? 'flex-start' : 'center',
          paddingHorizontal: scaleUsingWidth(16),
        }}
      >
        {current.receiptUri ? (
          <FormProvider {...form}>
            <TransactionDebitReceipt
              uri={current.receiptUri}
              onClear={() => form.reset({ vat: [], category: undefined, receiptUri: undefined })}
            />
            {isDebit && (
              <TransactionDebitCategoryInput
                category={current.category}
                onChange={(chosen) => form.setValue('category', chosen, { shouldValidate: true })}
              />
            )}
            <TransactionDebitVatSection transaction={transaction} showNoVatFoundMessage={!vat?.length} />
          </FormProvider>
        ) : (
          <TransactionDebitScanReceipt transaction={transaction} />
        )}
      </KeyboardAwareScrollViewWrapper>
      {current.receiptUri ? (
        <ModalFooter style={{ paddingHorizontal: scaleUsingWidth(16), backgroundColor: THEME.white }}>
          <Buttons.Primary
            label={t('screens.bankTransaction.accountingEntry.receiptVerification.validate')}
            withoutSpacing
            noMargin
            style={{ alignSelf: 'stretch' }}
            disabled={!canSubmit}
            loading={isSaving}
            onPress={submit}
          />
        </ModalFooter>
      ) : null}
    </Modal>
  );
}

/** Each receipt has a form of its own: what was read on one must not go out with another. */
export const TransactionReceiptVerificationScreen = (props: Props) => (
  <ReceiptForm key={props.route.params.transactionAttachmentId} {...props} />
);
