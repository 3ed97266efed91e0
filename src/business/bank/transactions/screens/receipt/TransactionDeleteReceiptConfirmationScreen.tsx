/*
 * Asks before a transaction's receipt is deleted, and deletes it on confirmation. The danger
 * button starts the request, whose loading state goes back to that same button. Success closes the
 * modal and then tells so; a failure leaves it open under an alert, so the deletion can be tried
 * again.
 */
import { useDispatch } from 'react-redux';
import type { ScreenProps } from '@/app/routes/records';
import { deleteTransactionAttachment } from '@/business/bank/transactions/transactionsActions';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useAsync } from '@/core/sagas/useAsync';
import { useTranslation } from '@/core/texts/I18n';
import { EnumModalSize } from '@/ui/modals/EnumModalSize';
import { MessageModal } from '@/ui/modals/MessageModal';
import { BrokenCup } from '@/ui/pictures/BrokenCup';

export function TransactionDeleteReceiptConfirmationScreen({
  navigation,
  route: {
    params: { transaction },
  },
}: ScreenProps<'MODAL_TRANSACTION_DELETE_RECEIPT_CONFIRMATION'>) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const ALERT = 'screens.bankTransaction.accountingEntry.transactionCta.receipt.deleteReceipt.alert';
  // Takes no argument: the transaction is the one the modal was opened with.
  const [remove, deletion] = useAsync(() => deleteTransactionAttachment(transaction), {
    onSuccess() {
      // The delete button has staysOpen set, so it is this call that closes the modal, once the
      // receipt is gone.
      navigation.goBack();
      dispatch(setAlertMessage({ type: EnumTypeAlert.Success, title: t(`${ALERT}.success.title`) }));
    },
    // No going back here, unlike on success: the question stays in front for another try.
    onError: () => dispatch(setAlertMessage({ type: EnumTypeAlert.Error, title: t(`${ALERT}.error.title`) })),
  });
  useNoWayBack(deletion);

  return (
    <MessageModal
      size={EnumModalSize.SMALL}
      picture={BrokenCup}
      title={t('screens.bankTransaction.deleteReceiptConfirmation.title')}
      text={t('screens.bankTransaction.deleteReceiptConfirmation.body')}
      areButtonsInRow
      buttons={[
        { label: t('screens.bankTransaction.deleteReceiptConfirmation.abort'), kind: 'Secondary' },
        {
          label: t('screens.bankTransaction.deleteReceiptConfirmation.delete'),
          kind: 'Primary',
          color: 'danger',
          staysOpen: true,
          loading: deletion.isLoading,
          onPress: remove,
        },
      ]}
    />
  );
}
