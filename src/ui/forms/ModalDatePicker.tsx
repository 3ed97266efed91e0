import DateTimePicker, { type AndroidNativeProps } from '@react-native-community/datetimepicker';
import type { Dayjs } from 'dayjs';
import { createDateFromMoment, createMomentFromDate } from '@/core/format/dateHelpers';

type ModalDatePickerProps = Omit<AndroidNativeProps, 'value' | 'onChange' | 'mode'> & {
  value: Dayjs;
  onChange: (date: Dayjs) => void;
};

/** The system's dialog. It's open as long as it's drawn, so a dismissal is told as well: with the date shown before. */
export function ModalDatePicker({ value, onChange, ...pickerProps }: ModalDatePickerProps) {
  return (
    <DateTimePicker
      {...pickerProps}
      mode="date"
      value={createDateFromMoment(value)}
      onValueChange={(_, date) => onChange(createMomentFromDate(date))}
      onDismiss={() => onChange(value)}
    />
  );
}
