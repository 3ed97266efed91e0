import { daysAgo } from '../../world';
import { dueDateOf } from './dueDateOf';
import type { Customer, InvoiceDocument, Item } from './invoiceWorld';
import { withTotals } from './totals';

const CORPORATE_ID = 'corporate-thomas';
const INVOICES = 130;
const ESTIMATES = 14;
const YEAR_AND_MORE = 380;

/** What a plumber sells. Work in homes bears the reduced rate. */
const SERVICES: Pick<
  Item,
  'name' | 'description' | 'unit' | 'quantity' | 'unitPriceWithoutVAT' | 'VATRate'
>[] = [
  {
    name: 'Recherche de fuite',
    description: 'Avec caméra, déplacement compris',
    unit: 'forfait',
    quantity: 1,
    unitPriceWithoutVAT: 18_900,
    VATRate: 0.1,
  },
  { name: 'Main-d’œuvre', unit: 'heure', quantity: 3.5, unitPriceWithoutVAT: 4_850, VATRate: 0.1 },
  { name: 'Robinet mitigeur', unit: 'pièce', quantity: 2, unitPriceWithoutVAT: 7_499, VATRate: 0.2 },
  {
    name: 'Chauffe-eau de 200 litres',
    description: 'Fourniture et pose, reprise de l’ancien appareil',
    quantity: 1,
    unitPriceWithoutVAT: 89_000,
    VATRate: 0.2,
  },
  { name: 'Tube de cuivre', unit: 'mètre', quantity: 12.5, unitPriceWithoutVAT: 935, VATRate: 0.2 },
  { name: 'Entretien de chaudière', quantity: 1, unitPriceWithoutVAT: 12_000, VATRate: 0.1 },
];
const TITLES = ['Salle de bains', 'Dépannage', undefined, 'Rénovation de la cuisine', undefined];

/** The latest ones are still open, and some of the older ones were never paid. */
function statusOf(type: InvoiceDocument['type'], index: number): string {
  const done = type === 'INVOICE' ? 'PAID' : 'ACCEPTED';
  return (
    ['DRAFT', 'DRAFT', 'WAITING', 'SENT'][index] ??
    (index % 17 === 5 ? 'SENT' : index % 23 === 6 ? 'CANCELLED' : done)
  );
}

function seedType(
  type: InvoiceDocument['type'],
  prefix: string,
  count: number,
  customers: Customer[],
): InvoiceDocument[] {
  // No quote is as old as an invoice, or the milliseconds between their seeding would decide which comes first.
  const latest = type === 'INVOICE' ? 0.1 : 0.11;
  return Array.from({ length: count }, (_, index) => {
    const createdAt = daysAgo(latest + (index / count) * YEAR_AND_MORE);
    const status = statusOf(type, index);
    const lines = [SERVICES[index % SERVICES.length], SERVICES[(index * 5 + 1) % SERVICES.length]];
    const number = count - index;
    return {
      id: `${type.toLowerCase()}-${number}`,
      corporateId: CORPORATE_ID,
      type,
      status,
      title: TITLES[index % TITLES.length],
      customer: customers[index % customers.length],
      items: lines.map((line, place) =>
        withTotals({ ...line, id: `line-${number}-${place}`, currency: 'EUR' as const }),
      ),
      discountRate: index % 7 === 3 ? 0.1 : undefined,
      createdAt,
      ...(status !== 'DRAFT' && {
        documentNumber: `${prefix}${String(number).padStart(4, '0')}`,
        validatedAt: createdAt,
        dueDate: dueDateOf(createdAt, 30),
        numberedAt: Date.parse(createdAt),
      }),
    };
  });
}

export function seedDocuments(customers: Customer[]): InvoiceDocument[] {
  return [
    ...seedType('INVOICE', 'FA-', INVOICES, customers),
    ...seedType('ESTIMATE', 'DEV ', ESTIMATES, customers),
  ].sort((one, other) => other.createdAt.localeCompare(one.createdAt));
}
