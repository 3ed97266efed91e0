import type { ValueOf } from '@/core/types/ValueOf';

export const EnumTransactionIndicator = { Credit: 'CREDIT', Debit: 'DEBIT' } as const;
export type EnumTransactionIndicator = ValueOf<typeof EnumTransactionIndicator>;

export const EnumTransactionStatus = {
  ClosingBooked: 'BOOKED',
  Pending: 'PENDING',
  Other: 'OTHER',
} as const;
export type EnumTransactionStatus = ValueOf<typeof EnumTransactionStatus>;

export const EnumTransactionPaymentMethod = { CARD: 'CARD', TRANSFER: 'TRANSFER', OTHER: 'OTHER' } as const;
export type EnumTransactionPaymentMethod = ValueOf<typeof EnumTransactionPaymentMethod>;

/** What the bookkeeping of a transaction still lacks. */
export const EnumTransactionMissing = { client: 'client', receipt: 'receipt' } as const;
export type EnumTransactionMissing = ValueOf<typeof EnumTransactionMissing>;

/** With this code the server says that nothing was noted on a transaction yet. Any other failure leaves it open. */
export const NO_NOTES = 'transaction_complementary_information_not_found';

/** Stored and shown as they stand, and offered in this order. */
export const EnumTransactionDebitCategoryLabel = {
  PURCHASE: 'Achat',
  FUEL: 'Carburant',
  ACCOMMODATION: 'Hébergement',
  MEAL: 'Repas',
  TAXI: 'Taxi',
  TRAVEL: 'Voyage',
  OTHER: 'Autre',
} as const;
export type EnumTransactionDebitCategoryLabel = ValueOf<typeof EnumTransactionDebitCategoryLabel>;

/** Kinds of turnover, in the order in which they are offered; their values name their texts. */
export const TurnoverType = {
  SALE: 'Sale',
  SERVICES: 'Services',
  OTHER_SERVICES: 'OtherServices',
  RENTAL: 'Rental',
  CIPAV: 'Cipav',
} as const;
export type TurnoverType = ValueOf<typeof TurnoverType>;

/** Any other currency is shown by its code. */
export const CURRENCIES_SYMBOL: Record<string, string | undefined> = {
  USD: '$',
  GBP: '£',
  EUR: '€',
  JPY: '¥',
};
