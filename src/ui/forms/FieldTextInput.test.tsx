/*
 * Checks that `onFocus` follows the change of focus and not the renders in between.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { FieldTextInput } from './FieldTextInput';
import { FieldWrapper } from './FieldWrapper';

test('tells its caller of the focus once, whatever function it gets meanwhile', () => {
  const calls: string[] = [];
  const drawField = (call: string) => (
    <FieldWrapper>
      <FieldTextInput testID="name" onChangeText={() => {}} onFocus={() => calls.push(call)} />
    </FieldWrapper>
  );
  render(drawField('first'));
  fireEvent(screen.getByTestId('name'), 'focus');
  // Still focused: the new function must not be called for a focus already reported.
  screen.rerender(drawField('second'));
  expect(calls).toEqual(['first']);

  // Without the blur, the second focus would change nothing and go unreported.
  fireEvent(screen.getByTestId('name'), 'blur');
  fireEvent(screen.getByTestId('name'), 'focus');
  expect(calls).toEqual(['first', 'second']);
});
