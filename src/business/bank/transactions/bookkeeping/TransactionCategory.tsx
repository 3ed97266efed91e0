/*
 * Shows the category of an expense as a card, or an invitation to choose one, and leads to the
 * page where it is chosen.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import type { BankTransaction } from '@/business/bank/transactions/transactionsTypes';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { QuestionSquare } from '@/ui/icons/QuestionSquare';
import { TransactionCta } from './TransactionCta';
import { TransactionDebitCategoryIcon } from './TransactionDebitCategoryIcon';

export function TransactionCategory({ transaction }: { transaction: BankTransaction }) {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  // No notes at all and notes without a category both end up undefined here, and get the question
  // mark and the default title. A category is its own title: "Repas" is shown as it stands,
  // without translation.
  const category = transaction.complementaryInformations?.debitCategory;
  return (
    <TransactionCta
      icon={
        category ? (
          <TransactionDebitCategoryIcon category={category} />
        ) : (
          <QuestionSquare color={THEME.primary.default} />
        )
      }
      title={category ?? t('screens.bankTransaction.accountingEntry.transactionCta.category.default')}
      enabled={Boolean(category)}
      onPress={() => navigate('TRANSACTION_DEBIT_CATEGORY', { transaction })}
    />
  );
}
