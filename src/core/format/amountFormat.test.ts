/*
 * Pins down how amounts are rounded, signed, grouped and read back from typed text, mostly as
 * tables of values and expected texts.
 */
import {
  convertToNumeralValue,
  formatAmount,
  formatCurrency,
  formatMonetaryAmount,
  formatThousandSegments,
  getAmountParts,
  prepareNumeralValue,
} from '@/core/format/amountFormat';

// 1.005 is shifted as text, "1.005e2" or 100.5, and rounds to 101 cents, where a multiplication
// would give slightly less. 0.0000001 prints as "1e-7", so its exponent becomes -5. -0.001 keeps
// its minus because the sign is taken before rounding.
test.each([
  [0, '+0', ',00€', '+ 0,00€'],
  [1234.5, '+1 234', ',50€', '+ 1 234,50€'],
  [-1234.56, '-1 234', ',56€', '- 1 234,56€'],
  [999.999, '+1 000', ',00€', '+ 1 000,00€'],
  [12.994, '+12', ',99€', '+ 12,99€'],
  [1.005, '+1', ',01€', '+ 1,01€'],
  [-0.001, '-0', ',00€', '- 0,00€'],
  [0.0000001, '+0', ',00€', '+ 0,00€'],
  [30000000, '+30 000 000', ',00€', '+ 30 000 000,00€'],
])('the amount %d', (value, integralAmount, decimalAmount, full) => {
  expect(formatAmount(value)).toMatchObject({ integralAmount, decimalAmount, full });
});

test('the parts and the other ways to write an amount', () => {
  // The cents carry over: 12.996 rounds to 13.00, not to 12 and 100.
  expect(getAmountParts(12.996)).toEqual({ integralPart: 13, decimalPart: '00' });
  expect(formatAmount(12.5, '$').decimalAmount).toBe(',50$');
  expect([0, 999, 1000, -1500, 1234567].map((value) => formatThousandSegments(value, ' '))).toEqual([
    '0',
    '999',
    '1 000',
    '1 500',
    '1 234 567',
  ]);
  expect([1234.5, -3, 0, -0.001].map(formatCurrency)).toEqual(['1 234,50€', '-3,00€', '0,00€', '-0,00€']);
  expect(formatMonetaryAmount(1234.5)).toBe('1234,50€');
});

test('what a user types and reads back', () => {
  // Just the first comma is replaced, so '1,2,3' becomes "1.2,3", which is no number.
  expect(['12,5', ' 7 ', '', '12a', '1,2,3'].map(convertToNumeralValue)).toEqual([12.5, 7, 0, NaN, NaN]);
  expect(prepareNumeralValue(12.5)).toBe('12,5');
});
