/*
 * Joins label, input and legend into one field around a single text state, so that a sample needs
 * no state of its own.
 */
import { useState } from 'react';
import { FieldLabel } from '@/ui/forms/FieldLabel';
import { FieldLegend } from '@/ui/forms/FieldLegend';
import { FieldTextInput, type FieldTextInputProps } from '@/ui/forms/FieldTextInput';
import { FieldWrapper } from '@/ui/forms/FieldWrapper';

/**
 * The change handler is left out because the sample supplies its own.
 */
type FieldSampleProps = Omit<FieldTextInputProps, 'onChangeText'> & {
  label?: string;
  helper?: string;
};

/** A whole field that keeps its own text. */
export function FieldSample({ label, helper, value = '', ...inputProps }: FieldSampleProps) {
  // The value given is just the starting text; a later change of that prop is ignored.
  const [text, setText] = useState(value);
  const { error, editable, maxLength, icon } = inputProps;
  // Spread after inputProps on the input, so these win over keys of the same name there.
  const shared = { value: text, error, editable, touched: true };
  return (
    <FieldWrapper>
      <FieldLabel {...shared} withIcon={Boolean(icon)}>
        {label}
      </FieldLabel>
      <FieldTextInput {...inputProps} {...shared} withLabel={Boolean(label)} onChangeText={setText} />
      <FieldLegend {...shared} maxLength={maxLength} helper={helper} />
    </FieldWrapper>
  );
}
