/*
 * Writes an amount in the colour that its direction and status call for, with a second line when
 * the original currency differs from the transaction's own.
 */
import { View } from 'react-native';
import { CURRENCIES_SYMBOL } from '@/business/bank/transactions/transactionsConstants';
import type { BankTransaction } from '@/business/bank/transactions/transactionsTypes';
import { THEME } from '@/core/brand/theme';
import { formatCurrency } from '@/core/format/amountFormat';
import { Typography } from '@/design-system/components/typography/Typography';

type TransactionAmountProps = { transaction: BankTransaction; isIncoming: boolean; isInProgress: boolean };

function getColor({ isIncoming, isInProgress }: Omit<TransactionAmountProps, 'transaction'>): string {
  // Direction comes before status: incoming money keeps this colour while it is pending, and only
  // an expense turns paler.
  if (isIncoming) return THEME.success.default;
  return isInProgress ? THEME.info[400] : THEME.info[800];
}

/** The amount, always in euros, and below it what was paid in another currency. */
export function TransactionAmount({ transaction, ...flags }: TransactionAmountProps) {
  const { amount, currency, originalAmount, originalCurrency } = transaction;
  // The formatter writes a euro sign, which is swapped for a space and the symbol, or for the code
  // where no symbol is known: -1098 in CHF becomes '-1 098,00 CHF'. An original amount of 0 gives
  // no second line.
  return (
    <View style={{ alignItems: 'flex-end' }}>
      <Typography.Amount value={amount} forceTextColor={getColor(flags)} />
      {originalAmount && originalCurrency && originalCurrency !== currency ? (
        <Typography.Text
          text={formatCurrency(originalAmount).replace(
            '€',
            ` ${CURRENCIES_SYMBOL[originalCurrency] ?? originalCurrency}`,
          )}
          family="MONTSERRAT_SEMIBOLD"
          weight="H6"
          color={THEME.info[400]}
        />
      ) : null}
    </View>
  );
}
