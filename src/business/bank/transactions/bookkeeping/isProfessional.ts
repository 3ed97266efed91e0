import type { BankTransaction } from '@/business/bank/transactions/transactionsTypes';

/** An expense is professional unless the customer said otherwise. */
export const isProfessional = ({ complementaryInformations }: BankTransaction): boolean =>
  complementaryInformations?.isProfessional ?? true;
