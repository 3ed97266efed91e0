/*
 * Adds a control with a row per user that has a company, showing how many customers and documents
 * the company has and offering buttons to add more. The buttons pass the corporateId to the
 * actions, which put the new records into the same shared lists that the calls read.
 */
import { randomUUID } from 'node:crypto';
import { addControl, button, table } from '../../controls';
import { users } from '../../personas';
import { byAge, seedYears } from './documentSeeds';
import { customers, documents } from './invoiceWorld';

/**
 * Eight trades and nine names share no divisor, so a pair returns only after 72 customers; the
 * number at the end keeps the names distinct even then.
 */
const TRADES = ['Atelier', 'Boulangerie', 'Cabinet', 'Domaine', 'Garage', 'Hôtel', 'Institut', 'Librairie'];
const NAMES = [
  'Aubert',
  'Bertin',
  'Chevalier',
  'Delmas',
  'Évrard',
  'Fontaine',
  'Giraud',
  'Humbert',
  'Jolivet',
];
const MORE = 1000;

/** For trying out how lists and searches do with many. */
function addCustomers(corporateId: string): void {
  const now = new Date().toISOString();
  const added = Array.from({ length: MORE }, (_, index) => ({
    id: randomUUID(),
    corporateId,
    name: `${TRADES[index % TRADES.length]} ${NAMES[index % NAMES.length]} ${index + 1}`,
    address: { street: `${index + 1} rue du Modèle`, zipCode: '29000', city: 'Quimper', country: 'France' },
    isArchived: false,
    createdAt: now,
    updatedAt: now,
  }));
  customers().push(...added);
}

function addDocuments(corporateId: string): void {
  // The new documents are spread over the customers the company has at this moment. If it has
  // none, they are made without a customer.
  const own = customers().filter((customer) => customer.corporateId === corporateId);
  documents().push(...seedYears(corporateId, own));
  // The added years overlap with documents already there, and paging needs the whole list newest
  // first.
  documents().sort(byAge);
}

const countOf = (records: { corporateId: string }[], corporateId: string) =>
  records.filter((record) => record.corporateId === corporateId).length;

addControl({
  title: 'Customers and documents of the companies',
  render: () =>
    table(
      ['Company', 'Customers', '', 'Documents', ''],
      users().flatMap(({ corporateId }) =>
        corporateId
          ? [
              [
                corporateId,
                countOf(customers(), corporateId),
                button('add-customers', '1,000 more', { corporateId }),
                countOf(documents(), corporateId),
                button('add-documents', '5,000 more', { corporateId }),
              ],
            ]
          : [],
      ),
    ),
  actions: {
    'add-customers': ({ corporateId }) => addCustomers(corporateId),
    'add-documents': ({ corporateId }) => addDocuments(corporateId),
  },
});
