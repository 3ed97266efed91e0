/*
 * Opens the picker, confirms the wheel untouched and checks what is reported. With no value or an
 * unknown one, the first item counts as chosen; the value held already isn't reported again. The
 * wheel closes in each case.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Picker } from './Picker';

const ITEMS = [
  { label: 'Restaurant', value: 'food' },
  { label: 'Transport', value: 'travel' },
];

test.each([
  ['no value', undefined, ['food']],
  ['a value of no item', 'gone', ['food']],
  ['the value chosen already', 'travel', []],
])('confirming the wheel of a phone as it opens, with %s', (_case, value, reported) => {
  const onValueChange = jest.fn();
  render(<Picker testID="category" items={ITEMS} value={value} onValueChange={onValueChange} />);
  fireEvent.press(screen.getByTestId('category'));
  fireEvent.press(screen.getByText('Valider'));
  expect(onValueChange.mock.calls.flat()).toEqual(reported);
  expect(screen.queryByText('Valider')).toBeNull();
});
