import { EnumDocumentStatus } from '@/business/invoice/documentConstants';
import type { Document } from '@/business/invoice/documentTypes';
import { straightenApostrophes } from '@/core/format/straightenApostrophes';

const { WAITING, SENT, ACCEPTED, PAID } = EnumDocumentStatus;

const withStatus =
  (...statuses: EnumDocumentStatus[]) =>
  (documents: Document[] | null) =>
    (documents ?? []).filter(({ status }) => statuses.includes(status));

/** What may justify a payment: neither drafts nor what was cancelled. */
export const filterInvoicesToLink = withStatus(WAITING, SENT, ACCEPTED, PAID);
export const filterEstimatesToLink = withStatus(WAITING, SENT, ACCEPTED);

/** Finds documents by a part of their number, of their amount as it is written, or of their customer's name. */
export function searchDocuments(documents: Document[], input: string): Document[] {
  const simplify = (text: string) => straightenApostrophes(text).toLowerCase();
  return documents.filter(({ documentNumber, totalWithVAT, customer }) =>
    [documentNumber, totalWithVAT.toFixed(2).replace('.', ','), customer?.name].some(
      (text) => text && simplify(text).includes(simplify(input)),
    ),
  );
}
