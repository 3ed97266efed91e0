/*
 * Gathers form controls in one object, where `FormSwitch` goes by `Switch` and `FieldNumber` by
 * `NumberInput`; the others keep their names.
 */
import { DatePicker } from './DatePicker';
import { FieldNumber } from './FieldNumber';
import { FieldWrapper } from './FieldWrapper';
import { FormSwitch } from './FormSwitch';
import { RadioButton } from './RadioButton';
import { RadioButtonWithLabel } from './RadioButtonWithLabel';

export const Form = {
  FieldWrapper,
  Switch: FormSwitch,
  NumberInput: FieldNumber,
  DatePicker,
  RadioButton,
  RadioButtonWithLabel,
};
