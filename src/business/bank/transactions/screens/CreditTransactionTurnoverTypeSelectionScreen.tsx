/*
 * Lists the values of TurnoverType and saves the one that is pressed on the route's transaction.
 * useSavedChoice gets the action to make from a value and tells which value is being saved, so
 * that its row can show a loader.
 */
import type { ScreenProps } from '@/app/routes/records';
import { useSavedChoice } from '@/business/bank/transactions/hooks/useSavedChoice';
import { updateCreditTransactionTurnoverType } from '@/business/bank/transactions/transactionsActions';
import { TurnoverType } from '@/business/bank/transactions/transactionsConstants';
import { useTranslation } from '@/core/texts/I18n';
import { ListView } from '@/ui/list/ListView';
import { WhitePage } from '@/ui/pages/WhitePage';
import { ChoiceRow, ChoiceSeparator } from './ChoiceRow';

/**
 * Made once, outside the component, so that the list gets the same array at each render.
 */
const TYPES = Object.values(TurnoverType);

/** Under which kind of turnover an income is declared. */
export function CreditTransactionTurnoverTypeSelectionScreen({
  route: {
    params: { transaction },
  },
}: ScreenProps<'TDAE_CATEGORISATION'>) {
  const { t } = useTranslation();
  const { choose, saving } = useSavedChoice((type: TurnoverType) =>
    updateCreditTransactionTurnoverType(transaction, type),
  );
  // Comes from the route, not from the store: the mark doesn't follow a change in the store by
  // itself.
  const current = transaction.complementaryInformations?.turnoverType;
  // Each value is part of its text keys, so a new one needs a title and a desc.
  return (
    <WhitePage headerSize="large" outsideTabNavigation>
      <ListView
        data={TYPES}
        keyExtractor={(type) => type}
        ItemSeparatorComponent={ChoiceSeparator}
        style={{ width: '100%' }}
        renderItem={({ item: type }) => (
          <ChoiceRow
            label={t(`screens.bankTransaction.tdae.categorisation.categories.${type}.title`)}
            description={t(`screens.bankTransaction.tdae.categorisation.categories.${type}.desc`)}
            isCurrent={type === current}
            isSaving={type === saving}
            onPress={() => choose(type)}
          />
        )}
      />
    </WhitePage>
  );
}
