/*
 * A search field that keeps no text of its own: each change goes up through `onChangeText` and
 * shows once it's back as `value`.
 */
import { FieldLabel } from '@/ui/forms/FieldLabel';
import { FieldTextInput } from '@/ui/forms/FieldTextInput';
import { FieldWrapper } from '@/ui/forms/FieldWrapper';
import { Search } from '@/ui/icons/Search';

/**
 * Made once, so the input gets the same object at each render.
 */
const ICON = { component: Search, size: 22 };

type BeneficiarySearchFieldProps = { label: string; value: string; onChangeText: (text: string) => void };

export function BeneficiarySearchField({ label, value, onChangeText }: BeneficiarySearchFieldProps) {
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
