/*
 * Shows the free note on a transaction, cut to two lines, and leads to the page where it is
 * written. It serves expenses and incomes alike.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import type { BankTransaction } from '@/business/bank/transactions/transactionsTypes';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { Pen } from '@/ui/icons/Pen';
import { TransactionCta } from './TransactionCta';

export function TransactionNote({ transaction }: { transaction: BankTransaction }) {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  // A missing note and an empty one are treated alike: both give the default title and the
  // inviting colour. The text below is passed in any case, and TransactionCta leaves it out while
  // enabled is false.
  const note = transaction.complementaryInformations?.note;
  return (
    <TransactionCta
      icon={<Pen color={THEME.primary.default} />}
      title={t(`screens.bankTransaction.accountingEntry.transactionCta.note.${note ? 'enabled' : 'default'}`)}
      enabled={Boolean(note)}
      onPress={() => navigate('TRANSACTION_NOTE', { transaction })}
    >
      <Typography.Text
        text={note}
        family="MUKTA_REGULAR"
        weight="H5"
        color={THEME.info[400]}
        numberOfLines={2}
      />
    </TransactionCta>
  );
}
