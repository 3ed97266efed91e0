/*
 * Lists the details of a transaction and, where they apply, its original amount and exchange rate.
 * The first rows come straight from the transaction through getDetailRows, the rate from a
 * request. The original amount waits until loading ends, with a loader below the table meanwhile.
 */
import { View } from 'react-native';
import { fetchTransactionsExchangeRates } from '@/business/bank/accounts/accountsActions';
import { EnumAccountSource } from '@/business/bank/accounts/accountsConstants';
import { CURRENCIES_SYMBOL } from '@/business/bank/transactions/transactionsConstants';
import type { BankTransaction } from '@/business/bank/transactions/transactionsTypes';
import { dayjs } from '@/core/format/frenchDates';
import { useLoad } from '@/core/sagas/useLoad';
import { useTranslation } from '@/core/texts/I18n';
import { Definitions } from '@/design-system/components/definitions/Definitions';
import { PageLoader } from '@/design-system/components/loaders/PageLoader';
import { getDetailRows } from './getDetailRows';

type TransactionAboutProps = { transaction: BankTransaction; accountSource?: EnumAccountSource };

/** The rows of a transaction, with what was paid in another currency, and the rate at which the own account paid it. */
export function TransactionAbout({ transaction, accountSource }: TransactionAboutProps) {
  const { accountId, currency, originalAmount = 0, originalCurrency = '', transactionDate } = transaction;
  const { t } = useTranslation();
  // The sign is dropped for both the request and the row: -12.5 becomes 12.5.
  const amount = Math.abs(originalAmount);
  // A rate is asked for only on an internal account, for a non-zero amount in a currency other
  // than the transaction's own: 20 USD on a EUR transaction loads one, 20 EUR doesn't.
  const rate = useLoad<{ issuerConversionRate?: number }>(
    () =>
      fetchTransactionsExchangeRates({
        accountId,
        originalAmount: amount,
        originalCurrency,
        transactionDate: dayjs(transactionDate).format('YYYY-MM-DD'),
      }),
    {
      isNeeded:
        accountSource === EnumAccountSource.internal &&
        amount !== 0 &&
        !!originalCurrency &&
        originalCurrency !== currency,
    },
  );
  // A fresh array on each render, so the pushes below can't pile up.
  const rows = getDetailRows(transaction);
  // Doesn't look at rate.data, so the amount is shown even when no rate came back. A currency
  // without a known symbol is written as its code.
  if (amount && originalCurrency && !rate.isLoading) {
    rows.push({
      label: t('screens.bankTransaction.transactionInformation.originalAmount'),
      value: `${amount}${CURRENCIES_SYMBOL[originalCurrency] ?? originalCurrency}`,
    });
  }
  if (rate.data?.issuerConversionRate) {
    rows.push({
      label: t('screens.bankTransaction.transactionInformation.exchangeRate'),
      value: rate.data.issuerConversionRate,
    });
  }
  return (
    <>
      <Definitions data={rows} borderTopBottom={false} />
      {rate.isLoading && (
        <View style={{ alignItems: 'center' }}>
          <PageLoader />
        </View>
      )}
    </>
  );
}
