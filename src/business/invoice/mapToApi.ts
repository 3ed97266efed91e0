import type { DocumentEditor, DocumentItem } from '@/business/invoice/documentTypes';

export const toCents = (euros: number): number => Math.round(euros * 100);

const mapItem = ({ id, name, description, quantity, unit, unitPriceWithoutVAT, VATRate }: DocumentItem) => ({
  id,
  name,
  description,
  quantity,
  unit,
  unitPriceWithoutVAT: toCents(unitPriceWithoutVAT),
  currency: 'EUR',
  VATRate: VATRate || 0,
});

/**
 * What the invoicing service takes of a document. What the record lacks must not be sent, not even empty: a change of
 * status alone would empty the document.
 */
export const mapToApi = ({ type, status, discountRate, title, customer, items }: DocumentEditor) => ({
  type,
  status,
  discountRate,
  title,
  customerId: customer?.id,
  items: items?.map(mapItem),
});

const isEmpty = (value: unknown) => !value || (Array.isArray(value) && value.length === 0);

/** What the customer is going to read, to be compared. The server gives ids, and may leave out what is empty. */
export const writeContent = (document: DocumentEditor): string =>
  JSON.stringify(mapToApi(document), (name, value) =>
    name === 'id' || name === 'status' || isEmpty(value) ? undefined : value,
  );
