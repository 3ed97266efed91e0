/*
 * Checks when a chosen day is reported: on iOS only after confirmation, on Android at once. The
 * system picker's callbacks are called directly, in place of a user turning the wheel or closing
 * the dialog.
 */
import DateTimePicker from '@react-native-community/datetimepicker';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { dayjs } from '@/core/format/frenchDates';
import { DatePicker } from './DatePicker';

const SHOWN = dayjs('2026-03-14');
const onChange = jest.fn();
const getDays = () => onChange.mock.calls.map(([date]) => date.format('YYYY-MM-DD'));
const getSystemPicker = () => screen.UNSAFE_getByType(DateTimePicker).props;
/**
 * Noon in local time, so that the day read back is the day given.
 */
const turnTo = (day: string) => act(() => getSystemPicker().onValueChange({}, new Date(`${day}T12:00`)));

beforeEach(() => {
  // Both tests share the mock, and `getDays` reads all its calls.
  onChange.mockClear();
});

test('an iPhone reports the date of its wheel when the user confirms it', () => {
  render(<DatePicker visible date={SHOWN} onChange={onChange} />);
  turnTo('2026-05-01');
  expect(getDays()).toEqual([]);
  fireEvent.press(screen.getByText('Valider'));
  expect(getDays()).toEqual(['2026-05-01']);
});

test('Android reports the chosen date at once, and the one shown before when its dialog is dismissed', () => {
  // Must come before `render`, as the component reads the platform while drawing.
  jest.replaceProperty(Platform, 'OS', 'android');
  render(<DatePicker visible date={SHOWN} onChange={onChange} />);
  turnTo('2026-05-01');
  act(() => getSystemPicker().onDismiss());
  // `date` is never updated here, so the dismissal reports 14 March again.
  expect(getDays()).toEqual(['2026-05-01', '2026-03-14']);
});
