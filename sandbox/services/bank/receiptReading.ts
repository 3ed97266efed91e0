import { refuse } from '../../refuse';
import { defineState } from '../../world';
import type { Transaction } from './bankWorld';

/** What the reading of receipts can end in. */
export const READINGS = ['read', 'two rates', 'nothing found', 'unreadable', 'foreign currency'] as const;

/** Counts for the next receipt only. */
export const nextReading = defineState('nextReading', (): { outcome: (typeof READINGS)[number] } => ({
  outcome: 'read',
}));

/** What the back end finds on a receipt: a meal with its VAT, unless the control page wants something else. */
export function readReceipt({ type, amount }: Transaction) {
  const { outcome } = nextReading();
  nextReading().outcome = 'read';
  if (outcome === 'unreadable') refuse(400, 'jenji_cannot_extract');
  if (outcome === 'foreign currency') refuse(400, 'jenji_currency_not_supported');
  if (outcome === 'nothing found') return { vat: [] };
  const taxIn = (total: number, rate: number) => Math.floor((total - total / (1 + rate / 100)) * 100) / 100;
  const total = Math.abs(amount);
  const vat =
    outcome === 'two rates'
      ? [
          { rate: 5.5, amount: taxIn(total / 2, 5.5) },
          // The reading knows nothing of cents.
          { rate: 20, amount: taxIn(total / 2, 20) + 0.004 },
        ]
      : [{ rate: 10, amount: taxIn(total, 10) }];
  return { ...(type === 'DEBIT' && { category: 'Repas' }), vat };
}
