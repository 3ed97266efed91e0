/*
 * Lets the customer say whether an income counts as turnover, and dispatches the change to the
 * store.
 */
import { useDispatch } from 'react-redux';
import { updateCreditTransactionIsTurnover } from '@/business/bank/transactions/transactionsActions';
import type { BankTransaction } from '@/business/bank/transactions/transactionsTypes';
import { useTranslation } from '@/core/texts/I18n';
import { MoneyCoins } from '@/ui/icons/MoneyCoins';
import { TransactionSwitch } from './TransactionSwitch';

export function TransactionToggleIsTurnover({ transaction }: { transaction: BankTransaction }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  // Missing notes read as false, so the switch always gets a boolean. The transaction is passed
  // along whole, as the action takes it together with the wanted value.
  return (
    <TransactionSwitch
      icon={<MoneyCoins />}
      label={t('screens.bankTransaction.tdae.categorisation.revenues')}
      value={transaction.complementaryInformations?.isTurnover ?? false}
      onChange={(value) => dispatch(updateCreditTransactionIsTurnover(transaction, value))}
    />
  );
}
