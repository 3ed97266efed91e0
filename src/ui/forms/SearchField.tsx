import { Search } from '@/ui/icons/Search';
import { FieldLabel } from './FieldLabel';
import { FieldTextInput } from './FieldTextInput';
import { FieldWrapper } from './FieldWrapper';

const ICON = { component: Search, size: 22 };

type SearchFieldProps = { label: string; value: string; onChangeText: (text: string) => void };

/** Searches the list beneath it, in the look of a form's field; `FieldSearch` is the lower one for headers. */
export function SearchField({ label, value, onChangeText }: SearchFieldProps) {
  return (
    <FieldWrapper>
      <FieldLabel value={value} withIcon>
        {label}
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
