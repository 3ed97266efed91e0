import type {
  EnumTransactionDebitCategoryLabel,
  EnumTransactionIndicator,
  EnumTransactionMissing,
  EnumTransactionPaymentMethod,
  EnumTransactionStatus,
  TurnoverType,
} from '@/business/bank/transactions/transactionsConstants';

/** `rate` in percent, `amount` in euros. */
export type VatLine = { rate: number; amount: number };

/** The receipt of a transaction, or the invoice or quote linked to it. */
export type TransactionAttachment = { id: string; file: { name: string; url: string } };

/** The ids under which the back end keeps the notes on a transaction. */
export type NotesLocation = { corporateId: string; accountId: string; transactionId: string };

/** What the customer notes on a transaction. It goes back to the server whole, unknown fields included. */
export type ComplementaryInformations = {
  /** Of a debit, like `debitCategory`. */
  isProfessional?: boolean;
  debitCategory?: EnumTransactionDebitCategoryLabel;
  /** Of a credit, like `turnoverType`. */
  isTurnover?: boolean;
  turnoverType?: TurnoverType;
  vat?: VatLine[];
  note?: string;
  transactionAttachment?: TransactionAttachment;
  date?: string;
  type?: EnumTransactionIndicator;
  amount?: { ttc: number };
};

export type BankTransaction = {
  id: string;
  accountId: string;
  type: EnumTransactionIndicator;
  /** Euros, below zero for money that goes out. */
  amount: number;
  currency: string;
  /** Both set for a payment in another currency. */
  originalAmount?: number;
  originalCurrency?: string;
  transactionDate: string;
  paymentMethod: EnumTransactionPaymentMethod;
  counterpartyName: string;
  country: string;
  reference?: string;
  status: EnumTransactionStatus;
  iban?: string;
  bic?: string;
  missing?: EnumTransactionMissing;
  /** Absent until it has been read or written since the last load of the list. */
  complementaryInformations?: ComplementaryInformations;
  /** An order has left open what the server holds: the page reads the notes again. */
  areNotesDoubtful?: boolean;
};

export type TransactionsPage = {
  data: BankTransaction[];
  /** Absent at the end. */
  nextPageToken?: string;
};

/** A change of the notes on a transaction that the server hasn't answered yet. */
export type UnsavedNotes = { transactionId: string; change: ComplementaryInformations };

export type AccountTransactions = TransactionsPage & {
  /** Shown over the notes, oldest first. They outlast these, which a reload of the list drops. */
  unsavedNotes?: UnsavedNotes[];
  /**
   * What the server couldn't save, by transaction id. It shows over the notes, too, and goes along with the next change.
   * A reload of the list drops it.
   */
  failedNotes?: Record<string, ComplementaryInformations | undefined>;
};

/** By account id; an account has no entry until its transactions are loaded. */
export type TransactionsState = Record<string, AccountTransactions | undefined>;

/** The transactions of one calendar month, newest first. */
export type TransactionMonth = {
  /** YYYY-MM. */
  month: string;
  data: BankTransaction[];
};

/** What the server reads on a receipt. */
export type ReceiptReading = {
  transactionAttachmentId: string;
  category?: EnumTransactionDebitCategoryLabel;
  vat?: VatLine[];
};

export type ReceiptValidation = {
  category?: EnumTransactionDebitCategoryLabel;
  attachmentType: EnumTransactionIndicator;
  vat: VatLine[];
};
