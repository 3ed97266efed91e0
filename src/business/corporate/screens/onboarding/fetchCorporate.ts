import { CorporateApi } from '@/business/corporate/CorporateApi';
import type { CompanyInformation } from '@/business/corporate/corporateTypes';

/** No more are ever asked for: whoever does not find the company among them types on. */
const MOST_RESULTS = 100;

/** The companies whose name or SIREN matches. One without a SIREN could not be chosen. */
export async function fetchCorporate(term: string): Promise<CompanyInformation[]> {
  if (!term) return [];
  const { results } = await CorporateApi.searchCorporate({ term, perPage: MOST_RESULTS });
  return results.filter(({ siren }) => siren).map((company) => ({ ...company, id: company.siren }));
}
