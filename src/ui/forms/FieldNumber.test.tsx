/*
 * Tests the number field from both sides: typing, with an owner that hands each reported number
 * back, and a new `value` from outside, with an owner that only listens. Both tables compare the
 * final text with the list of numbers reported on the way.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { FieldNumber } from './FieldNumber';

const onValueChange = jest.fn();
const getField = () => screen.getByTestId('amount');

/** Gives back to the field what it reports, as forms do. */
function Owner({ initial }: { initial?: number }) {
  const [value, setValue] = useState(initial);
  const change = (next?: number) => {
    // Recorded here and not in the state, so that a report of the same number twice still counts
    // twice.
    onValueChange(next);
    setValue(next);
  };
  return <FieldNumber testID="amount" suffix="€" value={value} onValueChange={change} />;
}

// Each typed entry is the whole text of the input after a change, not the added character. In
// 'typed behind the unit', '1€2' reads as 12 and shows '12€'; then '12€,' shows '12,€' and reports
// 12 again. A refused text leaves the field as it was and reports nothing, hence the single 5 in
// several rows.
test.each([
  ['grouped by thousands', ['1234567€'], '1 234 567€', [1234567]],
  ['a comma typed last stays', ['12,€'], '12,€', [12]],
  ['leading zeros go', ['0012€'], '12€', [12]],
  ['pasted as an invoice writes it, before the unit', ['2\u202f500,75\u00a0€€'], '2 500,75€', [2500.75]],
  ['typed behind the unit', ['1€', '1€2', '12€,'], '12,€', [1, 12, 12]],
  [
    'pasted behind the unit of an empty field',
    ['€250', '', '€1 250,50€'],
    '1 250,50€',
    [250, undefined, 1250.5],
  ],
  ['cents behind the unit refused', ['5€', '12€50', '12€50€'], '5€', [5]],
  ['typed over the whole text', ['1234,5€', '7'], '7€', [1234.5, 7]],
  ['unit left alone', ['5€', '€'], '€', [5, undefined]],
  ['everything deleted', ['5€', ''], '€', [5, undefined]],
  ['third decimal refused', ['1234,56€', '1 234,567€'], '1 234,56€', [1234.56]],
  ['letter, minus and first comma refused', ['5€', '5a€', '-5€', ',5€'], '5€', [5]],
  ['more digits than a number holds refused', ['5€', '12345678901234567890€'], '5€', [5]],
])('typing: %s', (_case, typed, text, reported) => {
  onValueChange.mockClear();
  render(<Owner />);
  for (const each of typed) fireEvent.changeText(getField(), each);
  expect(getField().props.value).toBe(text);
  // Each call has one argument, so flattening gives the reported values in order; an undefined for
  // an emptied field stays in the list.
  expect(onValueChange.mock.calls.flat()).toEqual(reported);
});

// A new number is reported back as if it had been typed. The same number doesn't run the field's
// effect again, and 0.125 is refused, so '12€' stays and nothing is reported.
test.each([
  ['0 in an empty field', undefined, 0, '0€', [0]],
  ['another number', 12, 1500, '1 500€', [1500]],
  ['no value', 12, undefined, '€', [undefined]],
  ['the same number', 12, 12, '12€', []],
  ['too many decimals', 12, 0.125, '12€', []],
])('from outside: %s', (_case, before, after, text, reported) => {
  onValueChange.mockClear();
  // The `value` is fixed by the test: what the field reports doesn't come back to it.
  const draw = (value?: number) => (
    <FieldNumber testID="amount" suffix="€" value={value} onValueChange={onValueChange} />
  );
  render(draw(before));
  screen.rerender(draw(after));
  expect(getField().props.value).toBe(text);
  expect(onValueChange.mock.calls.flat()).toEqual(reported);
});
