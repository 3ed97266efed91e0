/*
 * Fills the navigation bar of a transaction's page with a title and the date and time. It takes no
 * props and reads the transaction from the route.
 */
import { useRoute } from '@react-navigation/native';
import type { ScreenProps } from '@/app/routes/records';
import { EnumTransactionPaymentMethod } from '@/business/bank/transactions/transactionsConstants';
import { dayjs } from '@/core/format/frenchDates';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { NavBarLevel2 } from '@/ui/headers/NavBarLevel2';
import { getSideColors } from './sideColors';

/** How the money moved, and when. */
export function TransactionInformationHeader() {
  const { t } = useTranslation();
  const { transaction } = useRoute<ScreenProps<'TRANSACTION_INFORMATION'>['route']>().params;
  const { amount, paymentMethod, transactionDate } = transaction;
  // The colour follows the type of the transaction, whereas the title follows the sign of its
  // amount.
  const { text: color } = getSideColors(transaction);
  // Zero counts as income. Both words end up in the translation key: -8 by card gives outcomeCard,
  // 8 by other means incomeTransfer.
  const direction = amount >= 0 ? 'income' : 'outcome';
  // Whatever isn't a card is titled as a transfer, including a payment method added later.
  const means = paymentMethod === EnumTransactionPaymentMethod.CARD ? 'Card' : 'Transfer';
  return (
    <NavBarLevel2
      title={t(`screens.bankTransaction.transactionInformation.paiementMethod.${direction}${means}`)}
      style={{ color }}
    >
      <Typography.Text
        text={dayjs(transactionDate).format('DD/MM/YYYY - HH:mm')}
        family="MUKTA_REGULAR"
        weight="H5"
        color={color}
        centered
      />
    </NavBarLevel2>
  );
}
