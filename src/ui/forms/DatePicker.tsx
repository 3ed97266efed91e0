/*
 * Chooses the picker by platform and hands it date and callback unchanged; the owner keeps both
 * `date` and `visible`.
 */
import type { Dayjs } from 'dayjs';
import { Platform } from 'react-native';
import { KeyboardDatePicker } from './KeyboardDatePicker';
import { ModalDatePicker } from './ModalDatePicker';

type DatePickerProps = { visible?: boolean; date: Dayjs; onChange: (date: Dayjs) => void };

/** Picks a day, on phones only. It doesn't hide by itself. */
export function DatePicker({ visible, date, onChange }: DatePickerProps) {
  if (Platform.OS === 'ios') return <KeyboardDatePicker visible={visible} date={date} onChange={onChange} />;
  // Mounted only while `visible`, whereas the iOS picker is told of it.
  if (Platform.OS === 'android' && visible) return <ModalDatePicker value={date} onChange={onChange} />;
  return null;
}
