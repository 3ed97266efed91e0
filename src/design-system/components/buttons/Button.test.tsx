/*
 * Follows the button's scale with fake timers, through a press that ends early and one that never
 * hears its release.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Button } from './Button';

const LABEL = 'Send';
const wait = (duration: number) => act(() => jest.advanceTimersByTime(duration));
const button = () => screen.getByRole('button', { name: LABEL });
const getScale = () => StyleSheet.flatten(button().props.style).transform[0].scale;

beforeEach(() => jest.useFakeTimers());

test('A short tap plays the whole press, then comes back to rest', () => {
  render(<Button>{LABEL}</Button>);
  fireEvent(button(), 'pressIn');
  wait(50);
  fireEvent(button(), 'pressOut');
  // That makes 300 ms since the press: the button is still shrunk, though the finger left at 50
  // ms.
  wait(250);
  expect(getScale()).toBeCloseTo(0.99, 3);
  wait(350);
  expect(getScale()).toBe(1);
});

test('A button that starts to load under the finger comes back to rest', () => {
  render(<Button>{LABEL}</Button>);
  fireEvent(button(), 'pressIn');
  // No `pressOut` follows: only the change to `isLoading` can bring the button back.
  screen.rerender(<Button isLoading>{LABEL}</Button>);
  wait(300);
  expect(getScale()).toBeCloseTo(0.99, 3);
  wait(350);
  expect(getScale()).toBe(1);
});
