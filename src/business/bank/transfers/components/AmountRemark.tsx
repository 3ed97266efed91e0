/*
 * Turns the obstacle found for an amount into one line of text. A ceiling gives a fixed message, a
 * short balance gives the sum that is missing, and no obstacle gives the balance of the account.
 * The component doesn't compare the figures itself, so `obstacle` must have been worked out from
 * the same amount and account.
 */
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import type { findObstacle } from '@/business/bank/transfers/readTransferAmount';
import { THEME } from '@/core/brand/theme';
import { formatCurrency } from '@/core/format/amountFormat';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';

type AmountRemarkProps = {
  account: BankAccount;
  amount: number;
  obstacle: ReturnType<typeof findObstacle>;
};

const FONT = { family: 'MUKTA_REGULAR', weight: 'H5', centered: true } as const;

/** The line under the amount: why it can't be sent, or what there is to send. */
export function AmountRemark({ account, amount, obstacle }: AmountRemarkProps) {
  const { t } = useTranslation();
  if (obstacle === 'ceiling') {
    return (
      <Typography.Text
        {...FONT}
        text={t('screens.transfer.amount.ceilingExceeded')}
        color={THEME.danger.default}
      />
    );
  }

  const balance = account.balance ?? 0;
  // For 150 with a balance of 120 the line shows 30, in the colour of danger. An unknown balance
  // counts as 0, so the whole amount would be missing.
  const isShort = obstacle === 'balance';
  const words = isShort
    ? [t('screens.transfer.amount.overpassing')]
    : [t('screens.transfer.amount.balance'), t('common.account'), account.name];
  return (
    <Typography.MixedText
      textFamily={FONT.family}
      weight={FONT.weight}
      style={{ textAlign: 'center' }}
      textArray={[
        { key: 'words', text: `${words.filter(Boolean).join(' ')} : ` },
        {
          key: 'amount',
          text: formatCurrency(isShort ? amount - balance : balance),
          textFamily: 'MUKTA_BOLD',
          color: isShort ? THEME.danger.default : undefined,
        },
      ]}
    />
  );
}
