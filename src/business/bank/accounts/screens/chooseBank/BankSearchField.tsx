/*
 * Adds the translated label to the general search field. The text is held by the caller, which has
 * to feed each change back through `value`.
 */
import { useTranslation } from '@/core/texts/I18n';
import { SearchField } from '@/ui/forms/SearchField';

type BankSearchFieldProps = { value: string; onChangeText: (text: string) => void };

export function BankSearchField(props: BankSearchFieldProps) {
  const { t } = useTranslation();
  return (
    <SearchField {...props} label={t('screens.addAggregatedAccount.selectProvider.searchPlaceholder')} />
  );
}
