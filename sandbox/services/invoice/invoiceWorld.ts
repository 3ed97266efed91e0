import type { FastifyRequest } from 'fastify';
import { originOf } from '../../files';
import { refuse } from '../../refuse';
import { defineState } from '../../world';
import { seedCustomers } from './customerSeeds';
import { seedDocuments } from './documentSeeds';
import { addUp, type Totals } from './totals';

export const STATUSES = {
  INVOICE: ['DRAFT', 'WAITING', 'SENT', 'PAID', 'CANCELLED'],
  ESTIMATE: ['DRAFT', 'WAITING', 'SENT', 'ACCEPTED', 'CANCELLED'],
};

/** All amounts of this service are whole cents. */
export interface Item extends Totals {
  id?: string;
  name: string;
  description?: string;
  quantity: number;
  unit?: string;
  unitPriceWithoutVAT: number;
  currency: 'EUR';
  VATRate: number;
}

export interface Customer {
  id: string;
  corporateId: string;
  name: string;
  address?: Record<string, string | undefined>;
  sirenOrSiret?: string;
  VATNumber?: string;
  email?: string;
  phone?: string;
  isArchived: boolean;
  createdAt: string;
  updatedAt: string;
}

/** A quote or an invoice. */
export interface InvoiceDocument {
  id: string;
  corporateId: string;
  type: 'INVOICE' | 'ESTIMATE';
  status: string;
  title?: string;
  customer?: Customer;
  items: Item[];
  discountRate?: number;
  createdAt: string;
  /** These four come with the validation. */
  documentNumber?: string;
  validatedAt?: string;
  dueDate?: string;
  /** Milliseconds since 1970: numbers follow each other in this order. */
  numberedAt?: number;
  /** Whether it is the document of a bank transaction. */
  transactionLinked?: boolean;
}

export const customers = defineState('customers', seedCustomers);

/** Newest first. */
export const documents = defineState('documents', () => seedDocuments(customers()));

export function findCustomer(corporateId: string | undefined, id: string): Customer {
  const found = customers().find((customer) => customer.id === id && customer.corporateId === corporateId);
  return found ?? refuse(404, 'customer_not_found', id);
}

export function findDocument(corporateId: string | undefined, id: string): InvoiceDocument {
  const found = documents().find((document) => document.id === id && document.corporateId === corporateId);
  return found ?? refuse(404, 'invalid_resource_id', id);
}

/** Opens for everybody who knows the address, and must not be sent a token. */
export const pdfAddress = (request: FastifyRequest, { id }: InvoiceDocument) =>
  `${originOf(request)}/invoice/documents/${id}/document.pdf`;

export const currentCustomer = ({ customer }: InvoiceDocument) =>
  customers().find(({ id }) => id === customer?.id) ?? customer;

/** The customer as the calls answer them. */
export const describeCustomer = ({ corporateId, ...customer }: Customer) => customer;

const dayOf = (date: string) => date.slice(0, 'YYYY-MM-DD'.length);

/** The document as the calls answer it. */
export function describeDocument(request: FastifyRequest, document: InvoiceDocument) {
  const { corporateId, transactionLinked, numberedAt, ...rest } = document;
  const isOpen = ['WAITING', 'SENT'].includes(document.status);
  // A draft follows its customer; what was validated stays as it was sent.
  const customer = document.status === 'DRAFT' ? currentCustomer(document) : document.customer;
  return {
    ...rest,
    customer: customer && describeCustomer(customer),
    ...addUp(document.items, document.discountRate),
    isLate: isOpen && dayOf(document.dueDate!) < dayOf(new Date().toISOString()),
    documentPDF: document.documentNumber && pdfAddress(request, document),
  };
}
