/*
 * Picks the category of an expense from a fixed list and shows the current one's icon beside it.
 * It keeps no state: the choice goes to onChange, and the field changes once the parent hands the
 * new category back.
 */
import { TransactionDebitCategoryIcon } from '@/business/bank/transactions/bookkeeping/TransactionDebitCategoryIcon';
import { EnumTransactionDebitCategoryLabel } from '@/business/bank/transactions/transactionsConstants';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { PickerField } from '@/ui/forms/PickerField';

/**
 * Built once, as the choices don't depend on props. The enum's value is both what is shown and
 * what is handed on.
 */
const ITEMS = Object.values(EnumTransactionDebitCategoryLabel).map((value) => ({ label: value, value }));

type TransactionDebitCategoryInputProps = {
  category?: EnumTransactionDebitCategoryLabel;
  onChange: (category: EnumTransactionDebitCategoryLabel) => void;
};

export function TransactionDebitCategoryInput({ category, onChange }: TransactionDebitCategoryInputProps) {
  const { t } = useTranslation();
  return (
    <PickerField
      label={t('screens.bankTransaction.accountingEntry.receiptVerification.categoryInput.label')}
      icon={<TransactionDebitCategoryIcon category={category} color={THEME.black} />}
      items={ITEMS}
      value={category}
      onValueChange={onChange}
    />
  );
}
