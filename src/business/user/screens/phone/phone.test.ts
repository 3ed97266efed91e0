/*
 * Pins down how phone numbers are typed, completed, sent, read back and shown. Completeness and
 * validity are tested apart: a number can have enough digits and still give nothing to send.
 */
import {
  enterNumber,
  fromInternational,
  groupDigits,
  isComplete,
  type Phone,
  toInternational,
} from './phone';

type Case = [typed: string, countryCode: Phone['countryCode'], isComplete: boolean, sent: string | undefined];

// The leading zero doesn't count: 061234567 is as incomplete as 61234567. 0012345678 has enough
// digits for FR but is no valid number, so it is complete with `undefined` to send.
test.each<Case>([
  ['0612345678', 'FR', true, '+33612345678'],
  ['612345678', 'FR', true, '+33612345678'],
  ['061234567', 'FR', false, undefined],
  ['61234567', 'FR', false, undefined],
  ['0012345678', 'FR', true, undefined],
  ['0692123456', 'RE', true, '+262692123456'],
  // Mayotte has the same dialling code.
  ['0639691234', 'RE', true, '+262639691234'],
  ['+262639691234', 'RE', true, '+262639691234'],
  ['0639123456', 'RE', true, undefined],
  // A number with another dialling code than the chosen one.
  ['0692123456', 'FR', true, undefined],
  ['+262692123456', 'FR', true, undefined],
  // Numbers are shorter there.
  ['751234', 'NC', true, '+687751234'],
  ['87123456', 'PF', true, '+68987123456'],
  ['75123', 'NC', true, undefined],
  ['', 'NC', false, undefined],
])('the number "%s" of %s', (phoneNumber, countryCode, complete, sent) => {
  const phone = { phoneNumber, countryCode };
  expect(isComplete(phone)).toBe(complete);
  expect(toInternational(phone)).toBe(sent);
});

// The dialling code goes and no zero takes its place. Foreign numbers, national ones and a missing
// one give `undefined`.
test.each([
  ['+33612345678', { phoneNumber: '612345678', countryCode: 'FR' }],
  ['+262692123456', { phoneNumber: '692123456', countryCode: 'RE' }],
  ['+262639691234', { phoneNumber: '639691234', countryCode: 'RE' }],
  ['+12125550123', undefined],
  ['0612345678', undefined],
  [undefined, undefined],
])('the stored number %s fills the field with %j', (stored, expected) => {
  expect(fromInternational(stored)).toEqual(expected);
});

// Separators are dropped and surplus digits cut off: after ten with a leading zero, after nine
// without.
test.each([
  ['06 12 34 56 78 9', '0612345678', 'RE'],
  ['06.12.34.56.78', '0612345678', 'RE'],
  ['6 12 34 56 78 9', '612345678', 'RE'],
  // As phones fill in the number of their owner. It brings its region.
  ['+33 6 12 34 56 78', '612345678', 'FR'],
  ['+262692123456', '692123456', 'RE'],
  ['+262 639 69 12 34', '639691234', 'RE'],
  // On its way to become one, and one that gets no codes.
  ['+3361234567', '+3361234567', 'RE'],
  ['+1 212 555 0123', '+12125550123', 'RE'],
])('the text "%s" enters %s of %s', (text, phoneNumber, countryCode) => {
  // Starts from RE each time, so an FR in the result can only come from the text.
  expect(enterNumber({ phoneNumber: '', countryCode: 'RE' }, text)).toEqual({ phoneNumber, countryCode });
});

// Without the leading zero the first digit stands alone, which keeps the later pairs the same.
test.each([
  ['', ''],
  ['061', '06 1'],
  ['0612345678', '06 12 34 56 78'],
  ['612345678', '6 12 34 56 78'],
])('"%s" is shown as "%s"', (typed, shown) => {
  expect(groupDigits(typed)).toBe(shown);
});
