import { refuse } from '../../refuse';
import { daysAgo, defineState } from '../../world';

/** A quote or an invoice. Amounts are whole cents. */
export interface InvoiceDocument {
  id: string;
  corporateId: string;
  type: 'INVOICE' | 'ESTIMATE';
  status: string;
  documentNumber?: string;
  createdAt: string;
  customer?: { id: string; name: string };
  totalWithoutVAT: number;
  totalVAT: number;
  totalWithVAT: number;
  /** Whether it is the document of a bank transaction. */
  transactionLinked?: boolean;
}

const seed = (id: string, type: InvoiceDocument['type'], status: string, days: number): InvoiceDocument => ({
  id,
  corporateId: 'corporate-thomas',
  type,
  status,
  documentNumber: id.replace(/\D/g, ''),
  createdAt: daysAgo(days),
  customer: { id: 'customer-lumiere', name: 'Galerie Lumière' },
  totalWithoutVAT: 53_333,
  totalVAT: 10_667,
  totalWithVAT: 64_000,
});

export const documents = defineState('documents', (): InvoiceDocument[] => [
  seed('invoice-2', 'INVOICE', 'PAID', 3),
  seed('estimate-1', 'ESTIMATE', 'ACCEPTED', 12),
  seed('invoice-1', 'INVOICE', 'SENT', 30),
]);

export function findDocument(corporateId: string | undefined, id: string): InvoiceDocument {
  const found = documents().find((document) => document.id === id && document.corporateId === corporateId);
  return found ?? refuse(404, 'invalid_resource_id', id);
}
