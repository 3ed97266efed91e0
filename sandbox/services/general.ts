/*
 * Answers one GET call with the regional sub-banks and their departments, wrapped in a data field.
 */
import type { Service } from '../service';
import { defineState } from '../world';

interface SubBank {
  id: number | string;
  fullName: string;
  /**
   * '01' and '06' are texts because a number would lose the zero, and '2A' is no number at all.
   * Convert both sides to text before comparing: 22 === '22' is false.
   */
  deptCodes: (number | string)[];
}

// Ids and department codes come as numbers or texts.
const subBanks = defineState('subBanks', (): SubBank[] => [
  { id: 1, fullName: 'Keldra Armorique', deptCodes: [22, 29, 35, 56] },
  { id: 2, fullName: 'Keldra Val de Loire', deptCodes: [18, 36, 37, 41, 45] },
  { id: 3, fullName: 'Keldra Île-de-France', deptCodes: [75, 77, 78, 91, 92, 93, 94, 95] },
  { id: 4, fullName: 'Keldra Rhône et Alpes', deptCodes: ['01', 38, 69, 73, 74] },
  { id: 5, fullName: 'Keldra Méditerranée', deptCodes: ['06', 13, 83, 84] },
  { id: 'corse', fullName: 'Keldra Corse', deptCodes: ['2A', '2B'] },
  { id: 'reunion', fullName: 'Keldra La Réunion', deptCodes: [974] },
]);

export function addGeneral(service: Service): void {
  service.get('/sub-banks', {}, () => ({ data: subBanks() }));
}
