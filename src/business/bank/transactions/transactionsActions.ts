import { createAction, isAnyOf } from '@reduxjs/toolkit';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import {
  type EnumTransactionDebitCategoryLabel,
  EnumTransactionIndicator,
  type TurnoverType,
} from '@/business/bank/transactions/transactionsConstants';
import type {
  BankTransaction,
  ComplementaryInformations,
  ReceiptValidation,
  VatLine,
} from '@/business/bank/transactions/transactionsTypes';
import { EnumDocumentType } from '@/business/invoice/documentConstants';
import type { Document } from '@/business/invoice/documentTypes';
import { addTrackingMeta } from '@/core/analytics/TrackingMeta';

type OfAccount = { accountId: string };

export const fetchTransactions = createAction<OfAccount>('fetchTransactions');
export const loadNextPageTransactions = createAction<OfAccount>('loadNextPageTransactions');

/** What `prepare` gives is the payload. The event bears the name of the action, unless `track` tells more. */
function createTracked<Arguments extends unknown[], Payload>(
  type: string,
  prepare: (...args: Arguments) => Payload,
  track: (payload: Payload) => { eventType?: string; eventData?: unknown } = () => ({}),
) {
  return createAction(type, (...args: Arguments) => {
    const payload = prepare(...args);
    const { eventType = type, eventData } = track(payload);
    return { payload, meta: addTrackingMeta(eventType, eventData) };
  });
}

/** Money in and money out have events of their own. */
const bySide =
  (creditEvent: string, debitEvent: string) =>
  ({ transaction }: { transaction: BankTransaction }) => ({
    eventType: transaction.type === EnumTransactionIndicator.Credit ? creditEvent : debitEvent,
  });

const update = (transaction: BankTransaction, complementaryInfo: ComplementaryInformations) => ({
  transaction,
  complementaryInfo,
});
export type UpdateAction = { payload: ReturnType<typeof update> };

export const getTransactionComplementaryInfo = createTracked(
  'GET_TRANSACTION_COMPLEMENTARY_INFO',
  (transaction: BankTransaction) => ({ transaction }),
);

// Each resolves with the notes as stored. A failure is shown, and the new value stays on the screen and goes along with
// the next change; of a credit's turnover the one that the server has shows again.
export const updateDebitTransactionIsProfessional = createTracked(
  'DEBIT_ENRICHMENT_PROFESSIONAL',
  (transaction: BankTransaction, isProfessional: boolean) => update(transaction, { isProfessional }),
  ({ complementaryInfo }) => ({ eventData: complementaryInfo }),
);
export const updateDebitTransactionCategory = createTracked(
  'DEBIT_ENRICHMENT_CATEGORY',
  (transaction: BankTransaction, debitCategory: EnumTransactionDebitCategoryLabel) =>
    update(transaction, { debitCategory, isProfessional: true }),
);
export const updateTransactionNote = createTracked(
  'UPDATE_TRANSACTION_NOTE',
  (transaction: BankTransaction, note: string) => update(transaction, { note }),
  bySide('CREDIT_TRANSACTION_NOTE', 'DEBIT_ENRICHMENT_NOTE'),
);
export const updateTransactionVat = createTracked(
  'UPDATE_TRANSACTION_VAT',
  (transaction: BankTransaction, vat: VatLine[]) => update(transaction, { vat }),
  bySide('CREDIT_TRANSACTION_VAT', 'DEBIT_ENRICHMENT_VAT'),
);
export const updateCreditTransactionIsTurnover = createTracked(
  'CREDIT_TRANSACTION_TURNOVER',
  (transaction: BankTransaction, isTurnover: boolean) => update(transaction, { isTurnover }),
  ({ complementaryInfo }) => ({ eventData: complementaryInfo }),
);
export const updateCreditTransactionTurnoverType = createTracked(
  'CREDIT_TRANSACTION_TURNOVER_TYPE',
  (transaction: BankTransaction, turnoverType: TurnoverType) => update(transaction, { turnoverType }),
);

/** What is said of a credit's turnover. */
export const isTurnoverAnswer = isAnyOf(
  updateCreditTransactionIsTurnover,
  updateCreditTransactionTurnoverType,
);
export const isNotesUpdate = isAnyOf(
  updateDebitTransactionIsProfessional,
  updateDebitTransactionCategory,
  updateTransactionNote,
  updateTransactionVat,
  isTurnoverAnswer,
);

/** Sends the picture of a receipt. Resolves with what the server reads on it; only a validation attaches it. */
export const postTransactionAttachment = createTracked(
  'POST_TRANSACTION_ATTACHMENT',
  (transaction: BankTransaction, uri: string) => ({ transaction, uri }),
  bySide('POST_CREDIT_TRANSACTION_ATTACHMENT', 'POST_DEBIT_TRANSACTION_ATTACHMENT'),
);
export const validateTransactionAttachment = createTracked(
  'VALIDATE_TRANSACTION_ATTACHMENT',
  (validation: {
    transaction: BankTransaction;
    transactionAttachmentId: string;
    payload: ReceiptValidation;
  }) => validation,
  bySide('VALIDATE_CREDIT_TRANSACTION_ATTACHMENT', 'VALIDATE_DEBIT_TRANSACTION_ATTACHMENT'),
);
export const deleteTransactionAttachment = createTracked(
  'DELETE_TRANSACTION_ATTACHMENT',
  (transaction: BankTransaction) => ({ transaction }),
  bySide('DELETE_CREDIT_TRANSACTION_ATTACHMENT', 'DELETE_DEBIT_TRANSACTION_ATTACHMENT'),
);

// Both resolve with the documents that are linked to no transaction yet.
export const fetchInvoicesToLinkToTransaction = createTracked(
  'FETCH_INVOICES_TO_LINK_TO_TRANSACTION',
  () => ({
    type: EnumDocumentType.INVOICE,
  }),
);
export const fetchQuotesToLinkToTransaction = createTracked('FETCH_QUOTES_TO_LINK_TO_TRANSACTION', () => ({
  type: EnumDocumentType.ESTIMATE,
}));
export const linkDocumentToTransaction = createTracked(
  'LINK_ZELTO_DOCUMENT_TO_TRANSACTION',
  (document: Document, transaction: BankTransaction) => ({ document, transaction }),
  ({ document }) => ({ eventData: { type: document.type } }),
);

/** A file of one month for the accountant, sent by e-mail. */
export const exportTransactionsAdvanced = createTracked(
  'ADVANCED_TRANSACTIONS_EXPORT',
  (order: { email: string; date: string; account: BankAccount }) => order,
  ({ account }) => ({ eventData: { source: account.source } }),
);
/** Downloads the own account's statement of one month, and opens it. */
export const exportTransactionsSimple = createTracked('SIMPLE_TRANSACTIONS_EXPORT', (dateFrom: Date) => ({
  dateFrom,
}));
