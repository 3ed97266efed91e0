import { EnumTransactionIndicator } from '@/business/bank/transactions/transactionsConstants';
import type { BankTransaction } from '@/business/bank/transactions/transactionsTypes';
import { THEME } from '@/core/brand/theme';

/** Money that goes out lies on a dark page, money that comes in on a light one. */
export const getSideColors = ({ type }: Pick<BankTransaction, 'type'>) =>
  type === EnumTransactionIndicator.Debit
    ? ({ background: THEME.info[800], text: THEME.white, statusBar: 'light' } as const)
    : ({ background: THEME.success[200], text: THEME.info[800], statusBar: 'dark' } as const);
