import { useState } from 'react';
import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form';
import { FieldLabel } from './FieldLabel';
import { FieldLegend } from './FieldLegend';
import { FieldTextInput, type FieldTextInputProps } from './FieldTextInput';
import { FieldWrapper } from './FieldWrapper';
import { PasswordEye } from './PasswordEye';

type FormTextFieldProps<Values extends FieldValues> = Omit<
  FieldTextInputProps,
  'value' | 'onChangeText' | 'onBlur' | 'error' | 'touched' | 'secureTextEntry' | 'inputRef'
> & {
  control: Control<Values>;
  name: FieldPath<Values>;
  label: string;
  /** Stands under the field while there is no error. */
  helper?: string;
  /** Whether an empty field may show its error too. */
  isErrorShownWhenEmpty?: boolean;
  /** Without it an error only colours the field. */
  withLegend?: boolean;
  /** Counts the characters up to `maxLength`. */
  withCounter?: boolean;
  /** Keeps the room of the legend while there is nothing to say. */
  staticBottom?: boolean;
  /** For an element at the right that shows a hint over what surrounds the field. */
  visibleOverflow?: boolean;
  /** Hides the text, until the eye at the right is pressed. */
  isPassword?: boolean;
  /** How the text shows. */
  format?: (text: string) => string;
};

/** One text of a form, with its label, and its error once the field has been left or the form's button pressed. */
export function FormTextField<Values extends FieldValues>({
  control,
  name,
  label,
  helper,
  isErrorShownWhenEmpty = true,
  withLegend = true,
  withCounter = false,
  staticBottom = false,
  visibleOverflow,
  isPassword = false,
  format = (text) => text,
  ...inputProps
}: FormTextFieldProps<Values>) {
  const { field, fieldState, formState } = useController({ control, name });
  const { value, onChange, onBlur, ref } = field;
  const [isHidden, setIsHidden] = useState(isPassword);
  const status = {
    value: format(value),
    error: fieldState.error?.message,
    touched: (fieldState.isTouched || formState.isSubmitted) && (isErrorShownWhenEmpty || value !== ''),
    editable: inputProps.editable,
  };
  return (
    <FieldWrapper visibleOverflow={visibleOverflow}>
      <FieldLabel {...status} withIcon={Boolean(inputProps.icon)}>
        {label}
      </FieldLabel>
      <FieldTextInput
        testID={`${name}Input`}
        // Keyboards would make "Jim." of "jim.", and learn a password that is shown.
        autoCorrect={isPassword || inputProps.keyboardType === 'email-address' ? false : undefined}
        rightElement={
          isPassword
            ? ({ color }) => (
                <PasswordEye isHidden={isHidden} color={color} onPress={() => setIsHidden(!isHidden)} />
              )
            : undefined
        }
        {...inputProps}
        {...status}
        secureTextEntry={isHidden}
        inputRef={ref}
        onChangeText={onChange}
        onBlur={onBlur}
      />
      {withLegend && (
        <FieldLegend
          {...status}
          helper={helper}
          staticBottom={staticBottom}
          maxLength={withCounter ? inputProps.maxLength : undefined}
          testID={`${name}Error`}
        />
      )}
    </FieldWrapper>
  );
}
