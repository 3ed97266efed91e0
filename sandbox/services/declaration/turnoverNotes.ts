import { accountsOf, type Transaction, transactionsOf } from '../bank/bankWorld';
import type { Bookkeeping } from '../bank/bookkeeping';

/** What the customer has said of a credit, over and over; nothing of some. */
const NOTES: (Pick<Bookkeeping, 'isTurnover' | 'turnoverType'> | undefined)[] = [
  undefined,
  { isTurnover: true, turnoverType: 'Services' },
  { isTurnover: false },
  { isTurnover: true, turnoverType: 'Sale' },
  { isTurnover: true },
  { isTurnover: true, turnoverType: 'OtherServices' },
  { isTurnover: true, turnoverType: 'Rental' },
  { isTurnover: true, turnoverType: 'Cipav' },
];

const describe = ({ transactionDate: date, type, amount }: Transaction): Bookkeeping => ({
  date,
  type,
  amount: { ttc: amount },
});

/** The notes on the credits of a company's accounts, by transaction id. */
export function seedTurnoverNotes(corporateId: string): Record<string, Bookkeeping> {
  const credits = accountsOf(corporateId)
    .flatMap(transactionsOf)
    .filter(({ type }) => type === 'CREDIT');
  return Object.fromEntries(
    credits.flatMap((credit, index) => {
      const note = NOTES[index % NOTES.length];
      return note ? [[credit.id, { ...note, ...describe(credit) }]] : [];
    }),
  );
}
