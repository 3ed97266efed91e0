/*
 * Builds the sheet from which a receipt is chosen and follows each choice to the next screen. A
 * picture, from the camera or the library, passes three checks in turn before it goes to the
 * loading screen: this screen must still be in front, access must have been granted, and the file
 * type must be accepted. Linking a document skips these checks, as it needs no picture.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { DENIED, useImagePicker } from '@/business/bank/transactions/hooks/useImagePicker';
import { useTransactionReceiptError } from '@/business/bank/transactions/hooks/useTransactionReceiptError';
import { EnumTransactionIndicator } from '@/business/bank/transactions/transactionsConstants';
import type { BankTransaction } from '@/business/bank/transactions/transactionsTypes';
import { trackEvent } from '@/core/analytics/trackEvent';
import { comesToFront } from '@/core/navigation/screenPosition';
import { useTranslation } from '@/core/texts/I18n';
import { type Choice, useChoiceSheet } from '@/ui/modals/useChoiceSheet';

const EXTENSIONS = ['jpg', 'jpeg', 'pdf', 'png'];

/** Offers the ways to a receipt, and sends on what comes of them to be read. */
export function useTransactionReceiptActionSheet(transaction: BankTransaction) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { navigate } = useNavigation<Navigation>();
  // Names the very screen that opened the sheet, so that it can be found again once the picture is
  // there.
  const { key } = useRoute();
  const showSheet = useChoiceSheet();
  const { pickImage, launchCamera } = useImagePicker();
  const { displayTransactionReceiptError } = useTransactionReceiptError();

  async function addPicture(type: 'camera' | 'galery') {
    const picked = type === 'camera' ? await launchCamera() : await pickImage();
    // Whoever comes back from the camera after a long call may have been signed out.
    if (!(await comesToFront(key))) return;
    // A refusal is a plain string, so it has to be ruled out before the fields of a picture are
    // read. A cancelled pick ends without a word.
    if (picked === DENIED) {
      navigate('MODAL_TRANSACTION_DEBIT_RECEIPT_PERMISSION', { type });
    } else if (!picked.cancelled) {
      // 'receipt.pdf' gives 'pdf' and passes. An address without a point is compared whole, and
      // refused.
      const isAccepted = EXTENSIONS.includes(picked.uri.split('.').at(-1)!);
      if (isAccepted) navigate('TRANSACTION_LOADING_RECEIPT', { transaction, receiptUri: picked.uri });
      else displayTransactionReceiptError('file_format_not_supported');
    }
  }

  function linkDocument() {
    dispatch(trackEvent('INIT_LINK_ZELTO_DOCUMENT_TO_TRANSACTION_FLOW'));
    navigate('LINK_DOCUMENT_TO_TRANSACTION', { transaction });
  }

  const SHEET = 'screens.bankTransaction.accountingEntry.transactionCta.receipt.actionSheet';
  // The sheet offers two ways for a debit and three for a credit, where linking a document stands
  // in the middle.
  const choices: Choice[] = [
    { label: t(`${SHEET}.scanReceipt.${transaction.type}`), run: () => addPicture('camera') },
    ...(transaction.type === EnumTransactionIndicator.Credit
      ? [{ label: t(`${SHEET}.chooseZeltoDocument`), run: linkDocument }]
      : []),
    { label: t(`${SHEET}.fromLibrary`), run: () => addPicture('galery') },
  ];

  return { showActionSheet: () => showSheet(choices, t(`${SHEET}.cancel`)) };
}
