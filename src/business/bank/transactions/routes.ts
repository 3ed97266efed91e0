import { modal, page } from '@/app/routes/records';
import type { EnumAccountSource } from '@/business/bank/accounts/accountsConstants';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import type { BankTransaction } from '@/business/bank/transactions/transactionsTypes';
import { THEME } from '@/core/brand/theme';

export const transactionsRoutes = {
  MODAL_TRANSACTION_DEBIT_TUTORIAL: modal(),
  MODAL_TRANSACTION_RECEIPT_VERIFICATION: modal(),
  MODAL_TRANSACTION_DEBIT_RECEIPT_PERMISSION: modal(),
  MODAL_IMAGE_PREVIEW: modal(),
  MODAL_TRANSACTION_DELETE_RECEIPT_CONFIRMATION: modal(),
  // STAND-IN TransactionInformationHeader
  TRANSACTION_INFORMATION: page<{ transaction: BankTransaction; accountSource: EnumAccountSource }>({
    header: {},
  }),
  TRANSACTION_DEBIT_CATEGORY: page({
    header: { title: 'screens.bankTransaction.transactionDebitCategory.header.title' },
  }),
  TRANSACTION_NOTE: page({
    header: {
      title: 'screens.bankTransaction.transactionNote.header.title',
      props: { backgroundColor: THEME.white },
    },
  }),
  TRANSACTION_LOADING_RECEIPT: page(),
  TRANSACTION_VAT_SELECTION: page({
    header: { title: 'screens.bankTransaction.transactionDebitVatSelection.header.title' },
  }),
  TRANSACTION_VAT_SELECTION_CUSTOM: page({
    header: { title: 'screens.bankTransaction.transactionDebitVatSelectionCustom.header.title' },
  }),
  TDAE_CATEGORISATION: page({
    header: {
      title: 'screens.bankTransaction.tdae.categorisation.categorise',
      props: { style: { color: THEME.info[800] } },
    },
  }),
  // STAND-IN AdvancedExportHeader
  BANK_ZELTO_ADVANCED_EXPORT: page<{ account: BankAccount }>({ header: { props: { percent: 0.24 } } }),
  BANK_TAVIX_ADVANCED_EXPORT: page<{ account: BankAccount }>({
    header: { title: 'screens.bankTavixExport.title' },
  }),
  LINK_DOCUMENT_TO_TRANSACTION: page({ header: { title: 'screens.linkDocumentToTransaction.header.title' } }),
};
