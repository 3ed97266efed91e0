/*
 * Turns the invoicing service's replies into the documents the app holds. Amounts go through
 * convertCents, dates become display text, and absent rates, ids and item lists get a default. The
 * totals of a document and those of its lines take the same path through mapTotals.
 */
import type { Document, DocumentItem, Totals } from '@/business/invoice/documentTypes';
import { formatDate } from '@/business/invoice/formatDate';
import { convertCents } from '@/core/format/amountFormat';
import { createUuid } from '@/core/ids/createUuid';

type ItemReply = Omit<DocumentItem, 'id' | 'VATRate'> & { id?: string; VATRate?: number | null };

/** A document as the invoicing service sends it: amounts are cents, dates are ISO 8601. */
export type DocumentReply = Omit<Document, 'items' | 'discountRate' | 'createdAtMonth' | 'dueDate'> & {
  items?: ItemReply[];
  discountRate?: number | null;
  dueDate?: string | null;
};

const mapTotals = ({ totalWithoutVAT, totalVAT, totalWithVAT }: Totals): Totals => ({
  totalWithoutVAT: convertCents(totalWithoutVAT),
  totalVAT: convertCents(totalVAT),
  totalWithVAT: convertCents(totalWithVAT),
});

/**
 * The spreads come first: the converted values have to overwrite the raw ones that `...item`
 * copies. An id that is missing or empty is replaced by a new one at each mapping.
 */
const mapItem = (item: ItemReply): DocumentItem => ({
  ...item,
  ...mapTotals(item),
  id: item.id || createUuid(),
  unitPriceWithoutVAT: convertCents(item.unitPriceWithoutVAT),
  VATRate: item.VATRate || 0,
});

export const mapFromApi = (documents: DocumentReply[]): Document[] =>
  documents.map((document) => ({
    ...document,
    ...mapTotals(document),
    createdAt: formatDate(document.createdAt, 'DD/MM/YYYY HH:mm:ss'),
    createdAtMonth: formatDate(document.createdAt, 'MM/YYYY'),
    dueDate: formatDate(document.dueDate, 'DD/MM/YYYY'),
    discountRate: document.discountRate || 0,
    items: (document.items ?? []).map(mapItem),
  }));
