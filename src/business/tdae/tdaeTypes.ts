import type { TurnoverType } from '@/business/bank/transactions/transactionsConstants';
import type { BankTransaction } from '@/business/bank/transactions/transactionsTypes';

/** The company's standing with the declaration service. */
export type TdaeCorporateInfo = { status: string; periodicity?: string };

export type TdaeState = { tdaeCorporateInfo: TdaeCorporateInfo | null };

/** A credit of the declared period with what the customer says of it. */
export type UncategorizedTransaction = Omit<BankTransaction, 'accountId'> & {
  /** False for a credit that is no turnover; absent while nothing is said. */
  isTurnover?: boolean;
  turnoverType?: TurnoverType;
};
