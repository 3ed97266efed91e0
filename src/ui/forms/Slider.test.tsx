/*
 * Presses keys on a slider at 230 with steps of 100: right rounds 330 to 300, left rounds 130 to
 * 100, Tab reports nothing.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Slider } from './Slider';

test.each([
  ['ArrowRight', [300]],
  ['ArrowLeft', [100]],
  ['Tab', []],
])('the key %s, at a value between two steps, reports %p', (key, reported) => {
  const setValue = jest.fn();
  render(<Slider label="Plafond" value={230} setValue={setValue} step={100} />);
  fireEvent(screen.getByRole('slider'), 'keyDown', { nativeEvent: { key } });
  expect(setValue.mock.calls.flat()).toEqual(reported);
});
