/*
 * Shows which kind of turnover an income is, or an invitation to choose, and leads to the page for
 * it.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import type { BankTransaction } from '@/business/bank/transactions/transactionsTypes';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { QuestionSquare } from '@/ui/icons/QuestionSquare';
import { TransactionCta } from './TransactionCta';

export function TransactionTurnoverType({ transaction }: { transaction: BankTransaction }) {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  // The stored type becomes part of the text key: "Sale" is looked up under categories.Sale.title.
  // Each type therefore needs its own text. The icon is just for the open question; a chosen type
  // has none.
  const type = transaction.complementaryInformations?.turnoverType;
  return (
    <TransactionCta
      icon={type ? undefined : <QuestionSquare color={THEME.primary.default} />}
      title={t(
        type
          ? `screens.bankTransaction.tdae.categorisation.categories.${type}.title`
          : 'screens.bankTransaction.accountingEntry.transactionCta.category.default',
      )}
      enabled={Boolean(type)}
      onPress={() => navigate('TDAE_CATEGORISATION', { transaction })}
    />
  );
}
