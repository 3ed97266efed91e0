/*
 * Sends a receipt's picture as soon as the page is shown and waits with a loading text. What was
 * read goes on to the verification modal, together with the transaction and the picture's uri. A
 * failure goes back and is told by its error code. Either way this page is taken away first, so it
 * is not what one returns to.
 */
import { useEffect } from 'react';
import type { ScreenProps } from '@/app/routes/records';
import { useTransactionReceiptError } from '@/business/bank/transactions/hooks/useTransactionReceiptError';
import { postTransactionAttachment } from '@/business/bank/transactions/transactionsActions';
import type { ReceiptReading } from '@/business/bank/transactions/transactionsTypes';
import { getErrorCode } from '@/core/errors/getErrorCode';
import { isCustomError } from '@/core/errors/logging';
import { navigationRef } from '@/core/navigation/navigationRef';
import { useAsync } from '@/core/sagas/useAsync';
import { useTranslation } from '@/core/texts/I18n';
import { ConditionalDisplay } from '@/design-system/components/loaders/ConditionalDisplay';
import { WhitePage } from '@/ui/pages/WhitePage';

/** Has a receipt read. Whoever leaves meanwhile hears no more of it: another transaction may be in front. */
export function TransactionLoadingReceiptScreen({
  navigation,
  route: {
    params: { transaction, receiptUri },
  },
}: ScreenProps<'TRANSACTION_LOADING_RECEIPT'>) {
  const { t } = useTranslation();
  const { displayTransactionReceiptError } = useTransactionReceiptError();
  const [upload] = useAsync(() => postTransactionAttachment(transaction, receiptUri), {
    // The transaction and the uri are put after the reading's own fields, so they win should a
    // name occur twice.
    onSuccess(reading: ReceiptReading) {
      navigation.goBack();
      // In the same turn the modal would bring this page back under it.
      setTimeout(
        () =>
          navigationRef.navigate('MODAL_TRANSACTION_RECEIPT_VERIFICATION', {
            ...reading,
            transaction,
            receiptUri,
          }),
        0,
      );
    },
    onError(error) {
      navigation.goBack();
      // 413 is HTTP's status for a body that is too large. It is checked first and gets a code of
      // its own; other errors are told by theirs, made a string.
      const isTooLarge = isCustomError(error) && error.status() === 413;
      displayTransactionReceiptError(isTooLarge ? 'file_too_large' : String(getErrorCode(error)));
    },
  });
  // Sends on mounting, and would send again if upload changed. The void drops its return value, as
  // an effect may return nothing but a cleanup function.
  useEffect(() => void upload(), [upload]);

  return (
    <WhitePage outsideTabNavigation>
      <ConditionalDisplay
        display={false}
        title={t('screens.bankTransaction.accountingEntry.transactionCta.receipt.loadingText')}
      />
    </WhitePage>
  );
}
