import { randomUUID } from 'node:crypto';
import { addControl, button, table } from '../../controls';
import { users } from '../../personas';
import { customers } from './invoiceWorld';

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

addControl({
  title: 'Customers of the companies',
  render: () =>
    table(
      ['Company', 'Customers', ''],
      users().flatMap(({ corporateId }) =>
        corporateId
          ? [
              [
                corporateId,
                customers().filter((customer) => customer.corporateId === corporateId).length,
                button('add-customers', '1,000 more', { corporateId }),
              ],
            ]
          : [],
      ),
    ),
  actions: { 'add-customers': ({ corporateId }) => addCustomers(corporateId) },
});
