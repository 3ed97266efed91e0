/*
 * Lays out a row as one button: an icon, the name above the date, and the amount. The status and
 * the sign of the amount become two flags here, which go to both the icon and the amount, so that
 * the two agree. While a transaction is pending its name is paler, a text about waiting takes the
 * place of the date, and nothing is said of what its bookkeeping lacks.
 */
import { Pressable, View } from 'react-native';
import { EnumTransactionStatus } from '@/business/bank/transactions/transactionsConstants';
import type { BankTransaction } from '@/business/bank/transactions/transactionsTypes';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { dayjs } from '@/core/format/frenchDates';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { MissingMark } from './MissingMark';
import { TransactionAmount } from './TransactionAmount';
import { TransactionIcon } from './TransactionIcon';

type TransactionProps = {
  data: BankTransaction;
  /** Is given the transaction, so that all rows of a list can share one function. */
  onPress: (transaction: BankTransaction) => void;
};

/** The row of one transaction, the same in every list. */
export function Transaction({ data, onPress }: TransactionProps) {
  const { t } = useTranslation();
  const isInProgress = data.status === EnumTransactionStatus.Pending;
  // An amount of exactly 0 is not incoming, so it gets the icon and colour of an expense.
  const isIncoming = data.amount > 0;
  // The name may shrink and is cut to one line, so that a long one leaves room for the mark beside
  // it and for the amount.
  return (
    <Pressable
      role="button"
      onPress={() => onPress(data)}
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        gap: scaleUsingWidth(12),
        paddingVertical: scaleUsingWidth(12),
        paddingHorizontal: scaleUsingWidth(16),
      }}
    >
      <TransactionIcon
        paymentMethod={data.paymentMethod}
        isInProgress={isInProgress}
        isIncoming={isIncoming}
      />
      <View style={{ flex: 1 }}>
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: scaleUsingWidth(4) }}>
          <Typography.Text
            text={data.counterpartyName}
            family="MUKTA_BOLD"
            weight="H4"
            color={isInProgress ? THEME.info[400] : THEME.info[800]}
            numberOfLines={1}
            style={{ flexShrink: 1 }}
          />
          {!isInProgress && <MissingMark transaction={data} />}
        </View>
        <Typography.Text
          text={isInProgress ? t('common.waiting') : dayjs(data.transactionDate).format('DD MMMM')}
          family="MUKTA_REGULAR"
          weight="H5"
          color={THEME.info[400]}
        />
      </View>
      <TransactionAmount transaction={data} isIncoming={isIncoming} isInProgress={isInProgress} />
    </Pressable>
  );
}
