import type { Customer } from '@/business/invoice/customerTypes';
import type {
  DOCUMENT_NUMBER_TAKEN,
  EnumDocumentStatus,
  EnumDocumentType,
} from '@/business/invoice/documentConstants';

/** Euros. */
export type Totals = { totalWithoutVAT: number; totalVAT: number; totalWithVAT: number };

/** One line of a document. */
export type DocumentItem = Totals & {
  id: string;
  name: string;
  description?: string;
  unit?: string;
  quantity: number;
  /** Euros. */
  unitPriceWithoutVAT: number;
  /** 0.2 for 20 %. */
  VATRate: number;
};

/** A quote or an invoice. */
export type Document = Totals & {
  id: string;
  type: EnumDocumentType;
  status: EnumDocumentStatus;
  title?: string;
  /** Given at the validation. */
  documentNumber?: string;
  customer?: Customer;
  items: DocumentItem[];
  /** 0.1 takes 10 % off every line. */
  discountRate: number;
  /** DD/MM/YYYY HH:mm:ss, as are the two next ones in the phone's time zone. */
  createdAt: string;
  /** MM/YYYY. */
  createdAtMonth: string;
  /** DD/MM/YYYY. */
  dueDate: string;
  isLate?: boolean;
  documentPDF?: string;
};

/** The documents of one type, of one customer or of all. */
export type DocumentsQuery = { type: EnumDocumentType; status?: EnumDocumentStatus; customerId?: string };

export type DocumentsPage = { data: Document[]; nextPageToken: string | null };

/** Numbers of documents by status; ALL is their sum, and missing before the first count. */
export type DocumentsCountByStatus = Record<'invoices' | 'estimates', Record<string, number>>;

/** What a document gets when it is validated: the days of its own type. */
export type DocumentValidationBody = {
  validatedAt: string;
  documentNumber: string;
  invoicePaymentDays?: number;
  estimateAcceptationDays?: number;
};

/** The document being written, validated or looked at: a new one has little more than its type. */
export type DocumentEditor = Partial<Document & DocumentValidationBody>;

type NumberTaken = { error: typeof DOCUMENT_NUMBER_TAKEN };

type IssuedDocument = Document & {
  /** True when an earlier press has issued it, whose answer got lost: what was changed since isn't in it. */
  isEarlierOrder: boolean;
};

/** Of an Error the user has been told; of a number that is taken the screen tells itself. */
export type ValidationOutcome = IssuedDocument | NumberTaken | Error;
export type PreviewOutcome = { base64PDF: string } | NumberTaken | Error;

export type DocumentsSettings = {
  /** Empty before the company's own settings are loaded. */
  corporateId: string;
  header: string;
  footer: string;
  /** The address of the picture. */
  logo: string;
  mainColor: string;
  hasVAT: boolean;
  /** Why the company charges no VAT, printed when it doesn't. */
  exonerationVAT: string;
  /** 0.2 for 20 %. */
  VATRate: number;
  invoicePaymentDays: number;
  invoicePaymentTerms: string;
  invoiceAdditionnalMention: string;
  estimateAcceptationDays: number;
  estimateAcceptationTerms: string;
  estimateAdditionnalMention: string;
};

/** A look to try out, with the address of the logo. */
export type DocumentsLook = { logo?: string; mainColor: string };

/** An invoice for the company's own subscription. */
export type DocumentHistoryItem = {
  corporateId: string;
  documentNumber: string;
  year: string;
  month: string;
};
