/*
 * Maps the route names of the bank transactions to their screens, through modal for those that
 * open as modals and page for the others. The type argument of an entry states the parameters its
 * screen is opened with, and the function beside it requires the screen's module when called.
 * Pages may also describe a header, by a title or by a component of their own.
 */
import { modal, page } from '@/app/routes/records';
import type { EnumAccountSource } from '@/business/bank/accounts/accountsConstants';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import type { BankTransaction, ReceiptReading } from '@/business/bank/transactions/transactionsTypes';
import { THEME } from '@/core/brand/theme';

/**
 * The whole transaction travels as a parameter, not just its id, so a screen holds the copy it was
 * opened with.
 */
type OfTransaction = { transaction: BankTransaction };

/**
 * The keys are the names used to navigate: renaming one breaks its callers. The require calls sit
 * inside functions so that importing the routes doesn't load the screens. Their paths must stay
 * literal for the bundler to find them, and the name after the dot must match the module's export.
 */
export const transactionsRoutes = {
  MODAL_TRANSACTION_DEBIT_TUTORIAL: modal<undefined>(
    () => require('./screens/receipt/TransactionDebitTutorialScreen').TransactionDebitTutorialScreen,
  ),
  MODAL_TRANSACTION_RECEIPT_VERIFICATION: modal<OfTransaction & ReceiptReading & { receiptUri: string }>(
    () =>
      require('./screens/receipt/TransactionReceiptVerificationScreen').TransactionReceiptVerificationScreen,
  ),
  MODAL_TRANSACTION_DEBIT_RECEIPT_PERMISSION: modal<{ type: 'camera' | 'galery' }>(
    () =>
      require('./screens/receipt/TransactionDebitReceiptPermissionScreen')
        .TransactionDebitReceiptPermissionScreen,
  ),
  MODAL_IMAGE_PREVIEW: modal<{ uri: string; isPdf?: boolean }>(
    () => require('./screens/ImagePreviewScreen').ImagePreviewScreen,
  ),
  MODAL_TRANSACTION_DELETE_RECEIPT_CONFIRMATION: modal<OfTransaction>(
    () =>
      require('./screens/receipt/TransactionDeleteReceiptConfirmationScreen')
        .TransactionDeleteReceiptConfirmationScreen,
  ),
  TRANSACTION_INFORMATION: page<OfTransaction & { accountSource?: EnumAccountSource }>({
    // accountSource is optional, so the screen has to cope without it.
    load: () => require('./screens/information/TransactionInformationScreen').TransactionInformationScreen,
    header: {
      // The header is a component here, loaded on demand like the screen, where most other pages
      // give a title.
      load: () => require('./screens/information/TransactionInformationHeader').TransactionInformationHeader,
    },
  }),
  TRANSACTION_DEBIT_CATEGORY: page<OfTransaction>({
    load: () => require('./screens/TransactionDebitCategoryScreen').TransactionDebitCategoryScreen,
    header: { title: 'screens.bankTransaction.transactionDebitCategory.header.title' },
  }),
  TRANSACTION_NOTE: page<OfTransaction>({
    // The props go along with the title, here to give the header a white background.
    load: () => require('./screens/TransactionNoteScreen').TransactionNoteScreen,
    header: {
      title: 'screens.bankTransaction.transactionNote.header.title',
      props: { backgroundColor: THEME.white },
    },
  }),
  TRANSACTION_LOADING_RECEIPT: page<OfTransaction & { receiptUri: string }>({
    // The receipt sheet comes here with the address of the picked file as receiptUri. No header is
    // described.
    load: () => require('./screens/receipt/TransactionLoadingReceiptScreen').TransactionLoadingReceiptScreen,
  }),
  TRANSACTION_VAT_SELECTION: page<OfTransaction>({
    load: () => require('./screens/vat/TransactionVatSelectionScreen').TransactionVatSelectionScreen,
    header: { title: 'screens.bankTransaction.transactionDebitVatSelection.header.title' },
  }),
  TRANSACTION_VAT_SELECTION_CUSTOM: page<OfTransaction>({
    // It takes the same parameters as the VAT selection above, so the transaction can be handed on
    // as it is.
    load: () =>
      require('./screens/vat/TransactionDebitVatSelectionCustomScreen')
        .TransactionDebitVatSelectionCustomScreen,
    header: { title: 'screens.bankTransaction.transactionDebitVatSelectionCustom.header.title' },
  }),
  TDAE_CATEGORISATION: page<OfTransaction>({
    load: () =>
      require('./screens/CreditTransactionTurnoverTypeSelectionScreen')
        .CreditTransactionTurnoverTypeSelectionScreen,
    header: {
      title: 'screens.bankTransaction.tdae.categorisation.categorise',
      props: { style: { color: THEME.info[800] } },
    },
  }),
  BANK_ZELTO_ADVANCED_EXPORT: page<{ account: BankAccount }>({
    // Both exports concern an account, not one transaction, and so take different parameters from
    // the pages above.
    load: () => require('./screens/export/AdvancedExportScreen').AdvancedExportScreen,
    header: { load: () => require('./screens/export/AdvancedExportHeader').AdvancedExportHeader },
  }),
  BANK_TAVIX_ADVANCED_EXPORT: page<{ account: BankAccount }>({
    load: () => require('./screens/export/AdvancedExportTavixScreen').AdvancedExportTavixScreen,
    header: { title: 'screens.bankTavixExport.title' },
  }),
  LINK_DOCUMENT_TO_TRANSACTION: page<OfTransaction>({
    // The second entry of the sheet for an income leads here.
    load: () => require('./screens/link/LinkDocumentToTransactionScreen').LinkDocumentToTransactionScreen,
    header: { title: 'screens.linkDocumentToTransaction.header.title' },
  }),
};
