import { refuse } from '../../refuse';
import { defineState } from '../../world';
import { makeIban } from '../bank/iban';
import { type DeclarationRecord, makeRecords, type Periodicity } from './declarationRecords';

export const STATUSES = ['Undefined', 'Accepted', 'Refused'] as const;
export const ELIGIBILITIES = ['Eligible', 'NotEligible', 'Waiting'] as const;
/** How the search for an account's credits goes. */
export const SEARCHES = [
  'finds credits',
  'finds none',
  'fails at once',
  'fails later',
  'never ends',
] as const;

/** A mandate by which the agency takes the charges from an account. */
export interface DebitMandate {
  accountOwnerName: string;
  bankName: string;
  iban: string;
  rum: string;
}

/** A company as the agency knows it. */
export interface Declarant {
  corporateId: string;
  /** Missing until the company has been checked for the first time. */
  status?: (typeof STATUSES)[number];
  /** What the agency said at the last check. */
  eligibility: (typeof ELIGIBILITIES)[number];
  nextEligibility: (typeof ELIGIBILITIES)[number];
  periodicity: Periodicity;
  records: DeclarationRecord[];
  debitMandates: DebitMandate[];
  search: (typeof SEARCHES)[number];
}

/** Every debit that was authorised, the second one for a period included. */
export const debits = defineState(
  'debits',
  (): { corporateId: string; sortKey: string; iban: string }[] => [],
);

const declarants = defineState('declarants', (): Record<string, Declarant> => ({}));

export function findDeclarant(corporateId: string): Declarant {
  declarants()[corporateId] ??= {
    corporateId,
    eligibility: 'Waiting',
    nextEligibility: 'Eligible',
    periodicity: 'Quarterly',
    records: makeRecords(corporateId, 'Quarterly'),
    debitMandates: [],
    search: 'finds credits',
  };
  return declarants()[corporateId];
}

export function findRecord(corporateId: string, sortKey: string): DeclarationRecord {
  const found = findDeclarant(corporateId).records.find((record) => record.sortKey === sortKey);
  return found ?? refuse(404, 'invalid_resource_id', sortKey);
}

/** Mandates that the agency has from elsewhere. */
export const makeDebitMandates = (count: number): DebitMandate[] =>
  [
    { bankName: 'Banque Océane', iban: makeIban('99905', '00210', '55018842') },
    { bankName: 'Étoile & Fils', iban: makeIban('99907', '00033', '61200977') },
  ]
    .slice(0, count)
    .map((account, index) => ({
      accountOwnerName: 'Dufour Plomberie',
      ...account,
      rum: `URS/${4410 + index}`,
    }));
