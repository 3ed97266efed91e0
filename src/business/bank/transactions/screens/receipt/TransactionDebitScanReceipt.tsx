/*
 * Draws a dashed box with a camera, and a touch on it opens the action sheet for adding a receipt
 * to the transaction. What is picked there doesn't come back through a prop or callback: this
 * component only opens the sheet.
 */
import { useTransactionReceiptActionSheet } from '@/business/bank/transactions/hooks/useTransactionReceiptActionSheet';
import type { BankTransaction } from '@/business/bank/transactions/transactionsTypes';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { TouchableScale } from '@/design-system/components/buttons/TouchableScale';
import { Typography } from '@/design-system/components/typography/Typography';
import { CameraAdd } from '@/ui/icons/CameraAdd';

/**
 * Also the height of the picture in TransactionDebitReceipt, so the empty place and the picture
 * that takes its place are equally high. Change it here for both.
 */
export const TRANSACTION_DEBIT_SCAN_RECEIPT_HEIGHT = scaleUsingHeight(120);

/** The empty place of a receipt. */
export function TransactionDebitScanReceipt({ transaction }: { transaction: BankTransaction }) {
  const { t } = useTranslation();
  // The sheet is bound to the transaction handed in, so a receipt chosen from it belongs to that
  // one.
  const { showActionSheet } = useTransactionReceiptActionSheet(transaction);
  return (
    <TouchableScale
      onPress={showActionSheet}
      style={{
        alignSelf: 'stretch',
        height: TRANSACTION_DEBIT_SCAN_RECEIPT_HEIGHT,
        marginBottom: scaleUsingHeight(16),
        alignItems: 'center',
        justifyContent: 'center',
        gap: scaleUsingHeight(8),
        borderWidth: 2,
        borderStyle: 'dashed',
        borderColor: THEME.primary[200],
        borderRadius: 8,
      }}
    >
      <CameraAdd size={32} color={THEME.primary.default} />
      <Typography.Text
        text={t('screens.bankTransaction.accountingEntry.receiptVerification.receipt.scan')}
        family="MUKTA_BOLD"
        weight="H4"
        color={THEME.primary.default}
      />
    </TouchableScale>
  );
}
