/*
 * Picks one icon and its colour from three facts, asked in a fixed order: pending comes first,
 * whatever the direction or method, then the direction, then whether a card was used.
 */
import { EnumTransactionPaymentMethod } from '@/business/bank/transactions/transactionsConstants';
import { THEME } from '@/core/brand/theme';
import { CashDeposit } from '@/ui/icons/CashDeposit';
import { CashWithdraw } from '@/ui/icons/CashWithdraw';
import { Deposit } from '@/ui/icons/Deposit';
import { Pending } from '@/ui/icons/Pending';
import { Withdraw } from '@/ui/icons/Withdraw';

type TransactionIconProps = {
  paymentMethod: EnumTransactionPaymentMethod;
  isInProgress: boolean;
  isIncoming: boolean;
};

export function TransactionIcon({ paymentMethod, isInProgress, isIncoming }: TransactionIconProps) {
  if (isInProgress) return <Pending color={THEME.info[400]} />;
  const isByCard = paymentMethod === EnumTransactionPaymentMethod.CARD;
  if (isIncoming) {
    const Icon = isByCard ? CashDeposit : Deposit;
    return <Icon color={THEME.success.default} />;
  }
  // The row counts an amount of 0 among these too.
  const Icon = isByCard ? CashWithdraw : Withdraw;
  return <Icon color={THEME.info[800]} />;
}
