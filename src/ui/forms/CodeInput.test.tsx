/*
 * Checks which typed texts the code field accepts, what it reports of them, and that clearing is
 * silent. Text goes straight into the unseen field, and the result is read from its value or from
 * the boxes.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { CodeInput, type CodeInputHandle } from './CodeInput';

const getField = () => screen.getByTestId('code-input', { includeHiddenElements: true });

// Each row gives `hasError`, the field's whole text after each change, the code left at the end
// and the reported codes. With four boxes and a refused code, '12345' is cut to '5' and begins a
// new code, while '1234x' is cut to 'x' and dropped.
test.each([
  ['digits one by one', false, ['1', '12'], '12', ['1', '12']],
  ['a pasted code', false, ['1234'], '1234', ['1234']],
  ['a pasted text with a letter', false, ['12a4'], '', []],
  ['a digit too much', false, ['1234', '12345'], '1234', ['1234']],
  ['a digit after a refused code', true, ['1234', '12345'], '5', ['1234', '5']],
  ['a letter after a refused code', true, ['1234', '1234x'], '1234', ['1234']],
  ['the last digit deleted', false, ['1', ''], '', ['1', '']],
])('%s', (_case, hasError, typed, code, reported) => {
  const onChange = jest.fn();
  render(<CodeInput testID="code" length={4} hasError={hasError} onChange={onChange} />);
  for (const text of typed) fireEvent.changeText(getField(), text);
  expect(getField().props.value).toBe(code);
  expect(onChange.mock.calls.flat()).toEqual(reported);
});

test('clear empties the boxes and reports nothing', () => {
  const onChange = jest.fn();
  const ref = createRef<CodeInputHandle>();
  render(<CodeInput ref={ref} testID="code" secureTextEntry onChange={onChange} />);
  fireEvent.changeText(getField(), '12');
  expect(screen.getAllByText('*')).toHaveLength(2);
  act(() => ref.current?.clear());
  expect(screen.queryByText('*')).toBeNull();
  // The one call comes from typing '12'.
  expect(onChange).toHaveBeenCalledTimes(1);
});
