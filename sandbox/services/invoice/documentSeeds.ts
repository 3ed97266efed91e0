import { randomUUID } from 'node:crypto';
import { daysAgo } from '../../world';
import { dueDateOf } from './dueDateOf';
import type { Customer, InvoiceDocument, Item } from './invoiceWorld';
import { withTotals } from './totals';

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

interface Series {
  corporateId: string;
  type: InvoiceDocument['type'];
  /** Of the documents' numbers. */
  prefix: string;
  count: number;
  /** How long the series has lasted, and how long ago it ended. */
  days: number;
  latest: number;
}

function seedSeries(series: Series, customers: Customer[]): InvoiceDocument[] {
  const { corporateId, type, prefix, count, days, latest } = series;
  return Array.from({ length: count }, (_, index) => {
    const createdAt = daysAgo(latest + (index / count) * days);
    const status = statusOf(type, index);
    const lines = [SERVICES[index % SERVICES.length], SERVICES[(index * 5 + 1) % SERVICES.length]];
    const number = count - index;
    return {
      id: `${type.toLowerCase()}-${number}`,
      corporateId,
      type,
      status,
      title: TITLES[index % TITLES.length],
      customer: customers.length > 0 ? customers[index % customers.length] : undefined,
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

/** Newest first. */
export const byAge = (one: InvoiceDocument, other: InvoiceDocument) =>
  other.createdAt.localeCompare(one.createdAt);

export function seedDocuments(customers: Customer[]): InvoiceDocument[] {
  const thomas = { corporateId: 'corporate-thomas', days: YEAR_AND_MORE };
  return [
    ...seedSeries({ ...thomas, type: 'INVOICE', prefix: 'FA-', count: INVOICES, latest: 0.1 }, customers),
    // No quote is as old as an invoice, or the milliseconds between their seeding would decide which comes first.
    ...seedSeries({ ...thomas, type: 'ESTIMATE', prefix: 'DEV ', count: ESTIMATES, latest: 0.11 }, customers),
  ].sort(byAge);
}

/** Five years of a busy company's documents; in each of them some are still unpaid. */
export function seedYears(corporateId: string, customers: Customer[]): InvoiceDocument[] {
  const years = { corporateId, days: 5 * 365 };
  return [
    ...seedSeries({ ...years, type: 'INVOICE', prefix: 'FM-', count: 4500, latest: 0.2 }, customers),
    ...seedSeries({ ...years, type: 'ESTIMATE', prefix: 'DM ', count: 500, latest: 0.21 }, customers),
  ].map((document) => ({ ...document, id: randomUUID() }));
}
