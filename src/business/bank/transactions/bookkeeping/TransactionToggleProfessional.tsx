/*
 * Lets the customer say whether an expense is professional, and dispatches the change to the
 * store.
 */
import { useDispatch } from 'react-redux';
import { updateDebitTransactionIsProfessional } from '@/business/bank/transactions/transactionsActions';
import type { BankTransaction } from '@/business/bank/transactions/transactionsTypes';
import { useTranslation } from '@/core/texts/I18n';
import { isProfessional } from './isProfessional';
import { TransactionSwitch } from './TransactionSwitch';

export function TransactionToggleProfessional({ transaction }: { transaction: BankTransaction }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  // The value comes from the same isProfessional by which AccountingEntry shows the further cards.
  // Reading the notes differently here could leave the switch at odds with them.
  return (
    <TransactionSwitch
      label={t('screens.bankTransaction.accountingEntry.transactionCta.professionalCta.default')}
      value={isProfessional(transaction)}
      onChange={(value) => dispatch(updateDebitTransactionIsProfessional(transaction, value))}
    />
  );
}
