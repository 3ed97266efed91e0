import type { BankTransaction } from '@/business/bank/transactions/transactionsTypes';
import { EnumTdaeJobStatus } from '@/business/tdae/tdaeConstants';
import type { TdaeUncategorizedTransactionsJob, UncategorizedTransaction } from '@/business/tdae/tdaeTypes';

/** What the customer says of a credit, as far as it changes the turnover. */
export const getAnswer = ({
  turnoverType,
  isTurnover,
}: Pick<UncategorizedTransaction, 'isTurnover' | 'turnoverType'>) =>
  isTurnover === false ? 'none' : turnoverType || '';

/** Whether the customer has said of a credit what kind of turnover it is, or that it is none. */
export const isTransactionCategorized = (transaction: UncategorizedTransaction) => !!getAnswer(transaction);

/** Whether the account's credits are all known and categorised. */
export const isAllTdaeTransactionsCategorizedFn = (job?: TdaeUncategorizedTransactionsJob) =>
  job?.status === EnumTdaeJobStatus.DONE && (job.data ?? []).every(isTransactionCategorized);

export const hasOneTransactionBeenCategorizedFn = (job?: TdaeUncategorizedTransactionsJob) =>
  !!job?.data?.some(({ turnoverType, isTurnover }) => turnoverType || !isTurnover);

/** The credits as the account's own list holds them. */
export const mapEnrichedTransactionsToTransactions = (
  transactions: UncategorizedTransaction[],
  accountId: string,
): BankTransaction[] => transactions.map((transaction) => ({ ...transaction, accountId }));
