export const EnumDocumentType = { INVOICE: 'INVOICE', ESTIMATE: 'ESTIMATE' } as const;
export type EnumDocumentType = keyof typeof EnumDocumentType;

/** PAID is for invoices only, ACCEPTED for quotes only. */
export const EnumDocumentStatus = {
  DRAFT: 'DRAFT',
  WAITING: 'WAITING',
  SENT: 'SENT',
  PAID: 'PAID',
  ACCEPTED: 'ACCEPTED',
  CANCELLED: 'CANCELLED',
} as const;
export type EnumDocumentStatus = keyof typeof EnumDocumentStatus;

/** The size of a page of documents: a first page that is shorter holds them all. */
export const MAX_DOCUMENTS_BY_TYPE = 100;

/** The server's code for a customer who was deleted. */
export const CUSTOMER_GONE = 'customer_not_found';

/** The server's code for a number that another document bears. */
export const DOCUMENT_NUMBER_TAKEN = 'document_number_already_taken';
