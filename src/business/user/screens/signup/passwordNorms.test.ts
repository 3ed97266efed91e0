/*
 * Checks two judgements on a password side by side: which norms are listed as missing, and whether
 * the pattern accepts it. Some cases are there because the two differ. A second test pins down the
 * set of special characters.
 */
import { getErrorNormsPassword, PASSWORD_PATTERN } from './passwordNorms';

const SPECIAL = '!"#$%&\'()*+,-./:;<=>?@[\\]^_`{|}~€£°§¿¡•¶®©™¥Δ√✓÷×';

test.each<[password: string, missing: string[], isAccepted: boolean]>([
  ['', ['length', 'number', 'upperCase', 'lowerCase', 'specialCharacter'], false],
  ['Abc1e!', ['length'], false],
  ['Abc1e!f', [], true],
  ['abcdefg', ['number', 'upperCase', 'specialCharacter'], false],
  // The norms count fewer characters than the rule that lets the user go on.
  ['Été-2024', ['length', 'upperCase'], false],
  ['Soleil-é1', ['length'], true],
  ['Soleil -1', ['length'], true],
  ['Soleil-\n1', ['length'], false],
  ['SOLEIL-1', ['lowerCase'], false],
])('the password %j lacks %j', (password, missing, isAccepted) => {
  expect(getErrorNormsPassword(password)).toEqual(missing);
  expect(PASSWORD_PATTERN.test(password)).toBe(isAccepted);
});

test('these characters count as special, and no other of the Latin alphabets', () => {
  const isSpecial = (character: string) => !getErrorNormsPassword(character).includes('specialCharacter');
  // Codes 0 to 591, that is U+0000 to U+024F. The Set below keeps the order of insertion, so
  // SPECIAL comes first and a further match would show up behind it.
  const latin = Array.from({ length: 0x250 }, (_, code) => String.fromCharCode(code));
  expect([...new Set([...SPECIAL, ...latin])].filter(isSpecial)).toEqual([...SPECIAL]);
});
