/*
 * Shows the receipt of a transaction in one of two states. Without a file the whole card is
 * pressed to open the action sheet for adding one. With a file the card itself is inert and holds
 * a row from which the file is previewed or its deletion is confirmed on another page.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import type { Navigation } from '@/app/routes/records';
import { useTransactionReceiptActionSheet } from '@/business/bank/transactions/hooks/useTransactionReceiptActionSheet';
import type { BankTransaction, TransactionAttachment } from '@/business/bank/transactions/transactionsTypes';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { TouchableDim } from '@/design-system/components/buttons/TouchableDim';
import { Typography } from '@/design-system/components/typography/Typography';
import { ContactDocument } from '@/ui/icons/ContactDocument';
import { DeleteTrash } from '@/ui/icons/DeleteTrash';
import { Receipt } from '@/ui/icons/Receipt';
import { getUrlExtension } from './getUrlExtension';
import { TransactionCta } from './TransactionCta';

type FileRowProps = { transaction: BankTransaction; file: TransactionAttachment['file'] };

/**
 * The name takes the free width and is cut to one line, so that a long one can't push the delete
 * button off the card.
 */
function FileRow({ transaction, file: { name, url } }: FileRowProps) {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  // The preview is told whether to expect a PDF or an image, judged by the extension in the url
  // alone. The fallback keeps the argument a string when the file has no url.
  const isPdf = getUrlExtension(url ?? '') === 'pdf';
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: scaleUsingWidth(12) }}>
      <TouchableDim
        onPress={() => navigate('MODAL_IMAGE_PREVIEW', { uri: url, isPdf })}
        hitSlop={8}
        style={{ flex: 1, flexDirection: 'row', alignItems: 'center', gap: scaleUsingWidth(4) }}
      >
        <ContactDocument color={THEME.primary.default} />
        <Typography.Text
          text={name}
          family="MUKTA_REGULAR"
          weight="H5"
          color={THEME.primary.default}
          textDecorationLine
          numberOfLines={1}
          style={{ flexShrink: 1 }}
        />
      </TouchableDim>
      <Buttons.Icon
        icon={<DeleteTrash color={THEME.danger.default} />}
        label={t('screens.bankTransaction.accountingEntry.transactionCta.receipt.delete')}
        onPress={() => navigate('MODAL_TRANSACTION_DELETE_RECEIPT_CONFIRMATION', { transaction })}
      />
    </View>
  );
}

export function TransactionReceipt({ transaction }: { transaction: BankTransaction }) {
  const { t } = useTranslation();
  // Called on every render, with or without a file, because hooks must not depend on a condition.
  const { showActionSheet } = useTransactionReceiptActionSheet(transaction);
  const file = transaction.complementaryInformations?.transactionAttachment?.file;
  // File, arrow and onPress change together: with a file, pressing the card must not offer to add
  // another, and the arrow would promise a page that doesn't open.
  return (
    <TransactionCta
      icon={<Receipt color={THEME.primary.default} />}
      title={t(
        `screens.bankTransaction.accountingEntry.transactionCta.receipt.${file ? 'enabled' : 'default'}`,
      )}
      enabled={Boolean(file)}
      rightArrow={!file}
      onPress={file ? undefined : showActionSheet}
    >
      {file && <FileRow transaction={transaction} file={file} />}
    </TransactionCta>
  );
}
