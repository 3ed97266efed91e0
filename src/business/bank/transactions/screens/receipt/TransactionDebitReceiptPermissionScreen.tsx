/*
 * Explains a missing permission in a small modal, with one button that opens the phone's settings.
 * The type from the route picks the title, the text and the button's label together.
 */
import type { ScreenProps } from '@/app/routes/records';
import { ReceiptCamera } from '@/business/bank/transactions/pictures/ReceiptCamera';
import { useTranslation } from '@/core/texts/I18n';
import { openPhoneSettings } from '@/platform/links';
import { EnumModalSize } from '@/ui/modals/EnumModalSize';
import { MessageModal } from '@/ui/modals/MessageModal';

/** The phone's owner once refused the camera or the pictures: only the phone's settings can change it. */
export function TransactionDebitReceiptPermissionScreen({
  route: {
    params: { type },
  },
}: ScreenProps<'MODAL_TRANSACTION_DEBIT_RECEIPT_PERMISSION'>) {
  const { t } = useTranslation();
  // The assertion keeps the key's literal type instead of a plain string, so that the keys built
  // from it can still be checked against the known texts.
  const TEXTS = `screens.bankTransaction.accountingEntry.receiptPermission.${type}` as const;
  return (
    <MessageModal
      size={EnumModalSize.SMALL}
      picture={ReceiptCamera}
      title={t(`${TEXTS}.title`)}
      text={t(`${TEXTS}.content`)}
      buttons={[{ label: t(`${TEXTS}.cta`), staysOpen: true, onPress: openPhoneSettings }]}
    />
  );
}
