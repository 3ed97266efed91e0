/*
 * Checks that three searches from different features find a name whichever apostrophe it was
 * written or typed with. Each finder wraps one search around a single record, so one result means
 * a match.
 */
import { searchDocuments } from '@/business/bank/transactions/screens/link/linkableDocuments';
import { filterCountries } from '@/business/corporate/screens/kyc/identity/birthplace/useBirthplaceCountries';
import { filterSubBanks } from '@/business/corporate/screens/subBank/filterSubBanks';
import type { Document } from '@/business/invoice/documentTypes';

const finders: Record<string, (name: string, typed: string) => unknown[]> = {
  bank: (fullName, typed) => filterSubBanks([{ id: 1, fullName, deptCodes: [] }], typed),
  country: (name, typed) => filterCountries([{ name, code: 'CIV' }], typed),
  'document by its customer': (name, typed) =>
    searchDocuments([{ documentNumber: 'F1', totalWithVAT: 1, customer: { name } } as Document], typed),
};

test.each(Object.entries(finders))('either apostrophe finds a %s', (_kind, find) => {
  // The pair swaps the apostrophes: straightening only the typed text would pass here and fail
  // below.
  expect(find("Côte d'Opale", 'Côte d’')).toHaveLength(1);
  expect(find('Côte d’Opale', "Côte d'")).toHaveLength(1);
});
