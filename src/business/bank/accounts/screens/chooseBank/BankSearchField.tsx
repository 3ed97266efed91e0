import { useTranslation } from '@/core/texts/I18n';
import { FieldLabel } from '@/ui/forms/FieldLabel';
import { FieldTextInput } from '@/ui/forms/FieldTextInput';
import { FieldWrapper } from '@/ui/forms/FieldWrapper';
import { Search } from '@/ui/icons/Search';

const ICON = { component: Search, size: 22 };

type BankSearchFieldProps = { value: string; onChangeText: (text: string) => void };

export function BankSearchField({ value, onChangeText }: BankSearchFieldProps) {
  const { t } = useTranslation();
  return (
    <FieldWrapper>
      <FieldLabel value={value} withIcon>
        {t('screens.addAggregatedAccount.selectProvider.searchPlaceholder')}
      </FieldLabel>
      <FieldTextInput
        value={value}
        onChangeText={onChangeText}
        icon={ICON}
        autoCapitalize="words"
        returnKeyType="search"
        enablesReturnKeyAutomatically
      />
    </FieldWrapper>
  );
}
