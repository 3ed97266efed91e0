/*
 * Checks that the row leaves its state to the parent: a press is reported once, the switch follows
 * `checked` alone, and a disabled row reports nothing.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { FormSwitch } from '@/ui/forms/FormSwitch';
import { ListItemToggle } from './ListItemToggle';

test('a press on the switch calls onPress once; only a new `checked` moves it', () => {
  const onPress = jest.fn();
  render(<ListItemToggle label="Carte bloquée" onPress={onPress} />);
  // The row has the `switch` role too, so the search starts from `FormSwitch` to get the inner
  // one.
  const getSwitch = () => screen.UNSAFE_getByType(FormSwitch).findByProps({ role: 'switch' });
  const isOn = () => getSwitch().props['aria-checked'];

  fireEvent.press(getSwitch());
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(isOn()).toBe(false);

  screen.rerender(<ListItemToggle label="Carte bloquée" onPress={onPress} checked />);
  expect(isOn()).toBe(true);

  screen.rerender(<ListItemToggle label="Carte bloquée" onPress={onPress} checked disabled />);
  fireEvent.press(getSwitch());
  expect(onPress).toHaveBeenCalledTimes(1);
});
