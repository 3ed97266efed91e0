import { EnumTransactionMissing } from '@/business/bank/transactions/transactionsConstants';
import type { BankTransaction } from '@/business/bank/transactions/transactionsTypes';
import { THEME } from '@/core/brand/theme';
import { MissingReceipt } from '@/ui/icons/MissingReceipt';
import { User } from '@/ui/icons/User';

const ICONS = { [EnumTransactionMissing.receipt]: MissingReceipt, [EnumTransactionMissing.client]: User };

/** Tells what the bookkeeping of a transaction still lacks. */
export function MissingMark({ transaction }: { transaction: BankTransaction }) {
  const { missing, complementaryInformations } = transaction;
  // What was attached since the list was loaded is no longer lacking.
  const Icon = missing && !complementaryInformations?.transactionAttachment && ICONS[missing];
  return Icon ? <Icon size={12} color={THEME.warning[400]} /> : null;
}
