/*
 * Runs `findIban` on texts as a camera may give them, with the expected IBAN or null in each row.
 */
import { findIban } from './findIban';

const FRENCH = 'FR7630006000011234567890189';
const BELGIAN = 'BE68539007547034';

// In the cut-off case, `BE` claims 16 characters, `BE6853FR76300060`. They are no valid IBAN, so
// the search moves on to `FR`.
test.each([
  ['groups of four on two lines', 'IBAN FR76 3000 6000 0112\n3456 7890 189 BIC', FRENCH],
  ['a word right before it', `RIB${FRENCH}`, FRENCH],
  ['two of them', `${BELGIAN} ${FRENCH}`, BELGIAN],
  ['one cut off before a whole one', `BE6853 ${FRENCH}`, FRENCH],
  ['a wrong digit', FRENCH.replace('189', '188'), null],
  ['small letters', FRENCH.toLowerCase(), null],
  ['a tab inside', FRENCH.replace('3000', '30\t00'), null],
  ['nothing', '', null],
])('reads %s', (_case, text, iban) => {
  expect(findIban(text)).toBe(iban);
});
