import DateTimePicker from '@react-native-community/datetimepicker';
import type { Dayjs } from 'dayjs';
import { createDateFromMoment, createMomentFromDate } from '@/core/format/dateHelpers';

type ModalDatePickerProps = { value: Dayjs; onChange: (date: Dayjs) => void };

/** The system's dialog. It's open as long as it's drawn, so a dismissal is told as well: with the date shown before. */
export function ModalDatePicker({ value, onChange }: ModalDatePickerProps) {
  return (
    <DateTimePicker
      mode="date"
      value={createDateFromMoment(value)}
      onValueChange={(_, date) => onChange(createMomentFromDate(date))}
      onDismiss={() => onChange(value)}
    />
  );
}
