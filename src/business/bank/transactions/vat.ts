import type { VatLine } from '@/business/bank/transactions/transactionsTypes';

/** A line that is being typed. */
export type DraftVatLine = Partial<VatLine>;

/** As the server knows them: it may have no list, or a rate or an amount alone. */
type KnownVat = { rate?: number | null; amount?: number | null }[] | null;

/** In percent, unlike the rates of invoices. */
export const DEFAULT_VAT_RATES = [0, 5.5, 10, 20] as const;

export const MAX_VAT_LINES = 3;

/** The tax that an amount contains, whichever way the money went. */
export function getVatAmount(amount: number, rate: number): number {
  const total = Math.abs(amount);
  return Number((total - total / (1 + rate / 100)).toFixed(2));
}

export const mapVatToPercentages = (lines?: KnownVat): string =>
  (lines ?? []).flatMap(({ rate }) => (rate == null ? [] : `${rate}%`)).join(', ');

export const getTotalVatAmount = (lines: DraftVatLine[] = []): number =>
  lines.reduce((total, { amount = 0 }) => total + amount, 0);

/** One empty line to begin with, when there is none. A form takes no more than two decimals. */
export const getTransactionDebitFormInitialVat = (lines?: KnownVat): DraftVatLine[] =>
  lines?.length ? lines.map(({ rate, amount }) => ({ rate: round(rate), amount: round(amount) })) : [{}];

const round = (value?: number | null) => (value == null ? undefined : Number(value.toFixed(2)));

/** The complete lines. */
export const getTransactionDebitFormFilteredVat = (lines: DraftVatLine[]): VatLine[] =>
  lines.filter((line): line is VatLine => line.rate !== undefined && line.amount !== undefined);
