/*
 * Lays out the page of a transaction: amount and counterparty above, a sheet with the rest below.
 * Two independent tests shape the sheet. The type of the transaction picks the bookkeeping block,
 * Categorisation for a credit and AccountingEntry for a debit, while an internal account adds the
 * support block at the end. The accordion with the details is there in each case and starts open.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { EnumAccountSource as AccountSource } from '@/business/bank/accounts/accountsConstants';
import { EnumAccountSource } from '@/business/bank/accounts/accountsConstants';
import { AccountingEntry } from '@/business/bank/transactions/bookkeeping/AccountingEntry';
import { Categorisation } from '@/business/bank/transactions/bookkeeping/Categorisation';
import { EnumTransactionIndicator } from '@/business/bank/transactions/transactionsConstants';
import type { BankTransaction } from '@/business/bank/transactions/transactionsTypes';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Accordeon } from '@/ui/accordion/Accordeon';
import { NewBottomSheet } from '@/ui/bottom-sheet/NewBottomSheet';
import { TransactionAbout } from './TransactionAbout';
import { TransactionInformationAmount } from './TransactionInformationAmount';
import { TransactionInformationCounterparty } from './TransactionInformationCounterparty';
import { TransactionInformationSupport } from './TransactionInformationSupport';

type TransactionDetailsProps = {
  transaction: BankTransaction;
  /**
   * When this is undefined the account counts as not internal: the support block is left out, and
   * TransactionAbout asks for no exchange rate.
   */
  accountSource?: AccountSource;
  /** Of the texts above the sheet. */
  color: string;
};

export function TransactionDetails({ transaction, accountSource, color }: TransactionDetailsProps) {
  const { t } = useTranslation();
  // Added to the padding of the sheet so that its last block stays clear of the system's area at
  // the bottom: an inset of 34 gives 34 plus the scaled 16.
  const insets = useSafeAreaInsets();
  return (
    <NewBottomSheet.Container>
      <NewBottomSheet.Top innerStyle={{ alignItems: 'center', paddingHorizontal: scaleUsingWidth(16) }}>
        <TransactionInformationAmount transaction={transaction} color={color} />
        <TransactionInformationCounterparty transaction={transaction} color={color} />
      </NewBottomSheet.Top>
      <NewBottomSheet.Bottom style={{ paddingBottom: insets.bottom + scaleUsingHeight(16) }}>
        {transaction.type === EnumTransactionIndicator.Credit && <Categorisation transaction={transaction} />}
        {transaction.type === EnumTransactionIndicator.Debit && <AccountingEntry transaction={transaction} />}
        <Accordeon title={t('screens.bankTransaction.transactionInformation.about')} defaultOpened>
          <TransactionAbout transaction={transaction} accountSource={accountSource} />
        </Accordeon>
        {accountSource === EnumAccountSource.internal && <TransactionInformationSupport />}
      </NewBottomSheet.Bottom>
    </NewBottomSheet.Container>
  );
}
