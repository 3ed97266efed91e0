/*
 * Checks which banks a search text finds, by name or department code, whatever its case and
 * accents.
 */
import type { SubBank } from '@/business/corporate/corporateTypes';
import { filterSubBanks } from './filterSubBanks';

const BANKS: SubBank[] = [
  { id: 1, fullName: 'Keldra Île-de-France', deptCodes: [75, 92] },
  { id: 'corse', fullName: 'Keldra Corse', deptCodes: ['2A', '2B'] },
  { id: 3, fullName: 'Keldra Armorique', deptCodes: [22, 29] },
  // Chosen, it could not be saved.
  { fullName: 'Keldra Sans Identifiant', deptCodes: [29] } as SubBank,
];

// "2" finds all three, being part of 92, 2A and 22. "29 " finds none, because its space isn't
// trimmed. The bank without an id stays out even though its code is 29.
test.each([
  ['', ['Île-de-France', 'Corse', 'Armorique']],
  ['ILE', ['Île-de-France']],
  ['côrse', ['Corse']],
  ['2', ['Île-de-France', 'Corse', 'Armorique']],
  ['29', ['Armorique']],
  ['2a', ['Corse']],
  ['29 ', []],
])('"%s" finds %p', (text, names) => {
  expect(filterSubBanks(BANKS, text).map(({ fullName }) => fullName.replace('Keldra ', ''))).toEqual(names);
});
