import type { DocumentItem, Totals } from '@/business/invoice/documentTypes';

type Amounts = Pick<DocumentItem, 'totalWithoutVAT' | 'totalWithVAT'>;

/** By the exact value, ties away from zero; never -0, which some formatters print as "-0,00 €". */
const round = (value: number): number => Number(value.toFixed(2)) + 0;

/** The discount comes off line by line, and each sum is rounded once. */
export function computeTotals(items: Amounts[] = [], discountRate = 0): Totals {
  const add = (field: keyof Amounts) =>
    round(items.reduce((sum, item) => sum + (item[field] - item[field] * discountRate), 0));
  const totalWithoutVAT = add('totalWithoutVAT');
  const totalWithVAT = add('totalWithVAT');
  return { totalWithoutVAT, totalWithVAT, totalVAT: round(totalWithVAT - totalWithoutVAT) };
}

/** What the discount takes off without VAT: a negative amount or 0, not rounded. */
export function computeDiscountAmount(items: Amounts[], discountRate = 0): number {
  return items.reduce((sum, { totalWithoutVAT }) => sum - totalWithoutVAT * discountRate, 0);
}
