/*
 * Lists the debit categories with their icons and saves the one that is pressed on the route's
 * transaction. useSavedChoice makes the action from the category and tells which one is being
 * saved, for the loader in its row.
 */
import type { ScreenProps } from '@/app/routes/records';
import { TransactionDebitCategoryIcon } from '@/business/bank/transactions/bookkeeping/TransactionDebitCategoryIcon';
import { useSavedChoice } from '@/business/bank/transactions/hooks/useSavedChoice';
import { updateDebitTransactionCategory } from '@/business/bank/transactions/transactionsActions';
import { EnumTransactionDebitCategoryLabel } from '@/business/bank/transactions/transactionsConstants';
import { ListView } from '@/ui/list/ListView';
import { WhitePage } from '@/ui/pages/WhitePage';
import { ChoiceRow, ChoiceSeparator } from './ChoiceRow';

/**
 * Outside the component, so that the list's data stays the same array between renders.
 */
const CATEGORIES = Object.values(EnumTransactionDebitCategoryLabel);

/** What an expense was for. */
export function TransactionDebitCategoryScreen({
  route: {
    params: { transaction },
  },
}: ScreenProps<'TRANSACTION_DEBIT_CATEGORY'>) {
  const { choose, saving } = useSavedChoice((category: EnumTransactionDebitCategoryLabel) =>
    updateDebitTransactionCategory(transaction, category),
  );
  // Undefined without notes or category, and then no row is marked.
  const current = transaction.complementaryInformations?.debitCategory;
  // The enum's value is the label as well as what is saved, so rewording it for the screen also
  // changes what the action carries.
  return (
    <WhitePage headerSize="large" outsideTabNavigation>
      <ListView
        data={CATEGORIES}
        keyExtractor={(category) => category}
        ItemSeparatorComponent={ChoiceSeparator}
        style={{ width: '100%' }}
        renderItem={({ item: category }) => (
          <ChoiceRow
            icon={<TransactionDebitCategoryIcon category={category} />}
            label={category}
            isCurrent={category === current}
            isSaving={category === saving}
            onPress={() => choose(category)}
          />
        )}
      />
    </WhitePage>
  );
}
