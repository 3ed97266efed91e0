import { FieldLabel } from '@/ui/forms/FieldLabel';
import { FieldLegend } from '@/ui/forms/FieldLegend';
import type { FieldTextInputProps } from '@/ui/forms/FieldTextInput';
import { FieldTextInput } from '@/ui/forms/FieldTextInput';
import { FieldWrapper } from '@/ui/forms/FieldWrapper';

type NumberingFieldProps = Omit<FieldTextInputProps, 'onChangeText'> & {
  label: string;
  value: string;
  /** Without it the value can't be changed here. */
  onChangeText?: (text: string) => void;
  /** Whether the error is a text for the user, and not only a colour. */
  withLegend?: boolean;
};

export function NumberingField({
  label,
  onChangeText,
  error,
  touched,
  withLegend = false,
  ...inputProps
}: NumberingFieldProps) {
  const status = { error, touched, value: inputProps.value, editable: Boolean(onChangeText) };
  return (
    <FieldWrapper>
      <FieldLabel {...status}>{label}</FieldLabel>
      <FieldTextInput {...inputProps} {...status} onChangeText={onChangeText ?? (() => {})} />
      {withLegend && <FieldLegend {...status} />}
    </FieldWrapper>
  );
}
