/*
 * Shows the amount of a transaction in large type and, when it was made in another currency, the
 * original amount below it.
 */
import { View } from 'react-native';
import { CURRENCIES_SYMBOL } from '@/business/bank/transactions/transactionsConstants';
import type { BankTransaction } from '@/business/bank/transactions/transactionsTypes';
import { formatAmount, formatNumber } from '@/core/format/amountFormat';
import { Typography } from '@/design-system/components/typography/Typography';

type TransactionInformationAmountProps = { transaction: BankTransaction; color: string };

export function TransactionInformationAmount({ transaction, color }: TransactionInformationAmountProps) {
  // The original amount needs a non-zero value and a different currency. The condition ends in
  // null and not in a bare &&, since an amount of 0 would then be rendered as a number outside a
  // text, which React Native refuses.
  const { amount, currency, originalAmount, originalCurrency } = transaction;
  // Split so that the whole part can be set larger than the decimals.
  const { integralAmount, decimalAmount } = formatAmount(amount);
  return (
    <View style={{ alignItems: 'center' }}>
      <Typography.Text
        text={
          <>
            <Typography.Text text={integralAmount} family="MONTSERRAT_EXTRABOLD" weight="H1" color={color} />
            <Typography.Text text={decimalAmount} family="MONTSERRAT_BOLD" weight="H3" color={color} />
          </>
        }
      />
      {originalAmount && originalCurrency && originalCurrency !== currency ? (
        <Typography.Text
          text={`${formatNumber(originalAmount, '0,0.00')} ${CURRENCIES_SYMBOL[originalCurrency] ?? originalCurrency}`}
          family="MONTSERRAT_SEMIBOLD"
          weight="H4"
          color={color}
        />
      ) : null}
    </View>
  );
}
