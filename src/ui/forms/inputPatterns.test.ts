/*
 * Holds each pattern against texts that it must take and texts that it must refuse, then checks
 * that the group numbers kept beside the transfer pattern pick the right parts of a match.
 */
import {
  regexBic,
  regexForDateYear,
  regexOnlyNumbers,
  regexTransferAmount,
  regexWithAcceptedCharacters,
} from './inputPatterns';

test.each([
  ['name', regexWithAcceptedCharacters, ['Jean-Noël d’Arc', "L'Haÿ", 'Œuvré'], ['', 'Jean2', 'Núñez', 'A.B']],
  ['year', regexForDateYear, ['1984'], ['198', '19845', '19a4']],
  ['digits', regexOnlyNumbers, ['', '75011'], ['75 011', '2A004']],
  ['BIC', regexBic, ['ABCDEFGH', 'ABCDEF12XYZ'], ['ABCDEFG', 'ABCDEFGHIJ', 'abcdefgh', 'ABCDE1GH']],
])('%s', (_case, pattern, accepted, refused) => {
  // Filtering keeps the order, so this one comparison fails both for a wanted text that is refused
  // and for an unwanted one that passes.
  expect([...accepted, ...refused].filter((text) => pattern.test(text))).toEqual(accepted);
});

test('the amount of a transfer is found with its decimals', () => {
  const { regex, groups } = regexTransferAmount;
  const match = '1 234,567'.match(regex);
  expect([match?.[groups.integer], match?.[groups.decimal]]).toEqual(['1 234', '567']);
  expect(regex.test('1 234')).toBe(false);
});
