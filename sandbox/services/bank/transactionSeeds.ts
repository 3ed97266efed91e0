import type { Account, Transaction } from './bankWorld';
import { makeIban } from './iban';

const DAY = 24 * 60 * 60 * 1000;

type Model = Pick<Transaction, 'counterpartyName' | 'amount'> & Partial<Transaction>;

/** What the year of a one-person business looks like, over and over. */
const MODELS: Model[] = [
  { counterpartyName: 'Boulangerie Fournil d’Or', amount: -8.4, missing: 'receipt' },
  { counterpartyName: 'Papeterie du Marché', amount: -23.95, missing: 'receipt' },
  transfer('Galerie Lumière', 640, { reference: 'FACTURE 2041', missing: 'client' }),
  { counterpartyName: 'Station Pétrole Vert', amount: -61.2, missing: 'receipt' },
  { counterpartyName: 'Café des Ateliers', amount: -14.5 },
  transfer('Électricité de l’Ouest', -72.31, { reference: 'CONTRAT 88410', paymentMethod: 'OTHER' }),
  { counterpartyName: 'Taxis Réunis', amount: -19, missing: 'receipt' },
  transfer('Mairie de Saint-Aubin', 1250, { reference: 'MANDAT 7743' }),
  { counterpartyName: 'Hôtel du Pont Neuf', amount: -96.5, missing: 'receipt' },
  { counterpartyName: 'Librairie L’Encre Bleue', amount: -32.8 },
  { counterpartyName: 'Quincaillerie Béranger', amount: -47.15, missing: 'receipt' },
  { counterpartyName: 'Papeterie du Marché', amount: 12.6 },
];

/** Payments that are out of the ordinary, right behind those that are still pending. */
const ODD_ONES: Model[] = [
  {
    counterpartyName: 'Northlight Software',
    amount: -46.52,
    originalAmount: -49.9,
    originalCurrency: 'USD',
    country: 'US',
  },
  {
    counterpartyName: 'Buchhandlung Rösti',
    amount: -104.3,
    originalAmount: -98,
    originalCurrency: 'CHF',
    country: 'CH',
    missing: 'receipt',
  },
  transfer('Association des Artisans', 0, { reference: 'ESSAI' }),
];

/** Days that the history covers, and how many transactions it holds; some lie further back than a year. */
const HISTORIES = {
  none: { days: 0, count: 0, pending: 0, models: MODELS },
  ordinary: { days: 420, count: 140, pending: 1, models: MODELS },
  // More pending ones than a first page holds.
  eventful: { days: 420, count: 180, pending: 25, models: [...ODD_ONES, ...MODELS] },
  busy: { days: 360, count: 30_000, pending: 3, models: MODELS },
};

function transfer(counterpartyName: string, amount: number, fields: Partial<Transaction>): Model {
  const account = String(counterpartyName.length * 1_234_567);
  const bank = { iban: makeIban('99905', '00023', account), bic: 'VRGRFRPPXXX' };
  return { counterpartyName, amount, paymentMethod: 'TRANSFER', ...bank, ...fields };
}

export function makeTransactions(account: Account): Transaction[] {
  const { days, count, pending, models } = HISTORIES[account.history];
  const now = Date.now();
  return Array.from({ length: count }, (_, index) => {
    const isPending = index < pending;
    const model = models[(index + models.length - (pending % models.length)) % models.length];
    const { amount, originalAmount, missing, ...fields } = model;
    // The same shop doesn't cost the same every time.
    const vary = (price: number) => Math.round(price * (100 + (index % 9))) / 100;
    // What is pending is at most two days old.
    const age = isPending
      ? ((index + 0.5) / pending) * 2
      : 2 + ((index - pending + 0.5) / (count - pending)) * days;
    return {
      id: `${account.id}-${count - index}`,
      accountId: account.id,
      type: amount < 0 ? 'DEBIT' : 'CREDIT',
      amount: vary(amount),
      currency: 'EUR',
      ...(originalAmount && { originalAmount: vary(originalAmount) }),
      transactionDate: new Date(now - age * DAY).toISOString(),
      paymentMethod: 'CARD',
      country: 'FR',
      status: isPending ? 'PENDING' : 'BOOKED',
      ...fields,
      // Nothing is asked for before the operation is booked.
      ...(!isPending && missing && { missing }),
    } satisfies Transaction;
  });
}
