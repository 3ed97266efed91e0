import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form';
import { FieldLabel } from './FieldLabel';
import { FieldLegend } from './FieldLegend';
import { FieldNumber, type FieldNumberProps } from './FieldNumber';
import { FieldWrapper } from './FieldWrapper';

type FormNumberFieldProps<Values extends FieldValues> = Omit<
  FieldNumberProps,
  'value' | 'onValueChange' | 'onBlur' | 'error' | 'touched'
> & {
  control: Control<Values>;
  /** Its value is null while the field is empty. */
  name: FieldPath<Values>;
  label: string;
};

/** One number of a form, with its label, and its error once the field has been left or the form's button pressed. */
export function FormNumberField<Values extends FieldValues>({
  control,
  name,
  label,
  ...inputProps
}: FormNumberFieldProps<Values>) {
  const { field, fieldState, formState } = useController({ control, name });
  const status = {
    error: fieldState.error?.message,
    touched: fieldState.isTouched || formState.isSubmitted,
  };
  return (
    <FieldWrapper>
      {/* The unit stands in an empty field, too. */}
      <FieldLabel {...status} value={field.value ?? inputProps.suffix}>
        {label}
      </FieldLabel>
      <FieldNumber
        {...inputProps}
        {...status}
        value={field.value ?? undefined}
        onValueChange={(value) => field.onChange(value ?? null)}
        onBlur={field.onBlur}
      />
      <FieldLegend {...status} />
    </FieldWrapper>
  );
}
