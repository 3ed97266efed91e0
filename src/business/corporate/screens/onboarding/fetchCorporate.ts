import { CorporateApi } from '@/business/corporate/CorporateApi';
import type { CompanyInformation } from '@/business/corporate/corporateTypes';

/** No more are ever asked for: whoever does not find the company among them types on. */
const MOST_RESULTS = 100;

/**
 * Official papers write a SIREN in groups of three digits, and often the whole SIRET, which begins with it. Keyboards add
 * a space behind a word.
 */
const cleanTerm = (text: string) =>
  /^[\d\s]+$/.test(text) ? text.replace(/\s/g, '').slice(0, 9) : text.trim();

/** The companies whose name or SIREN matches. One without a SIREN could not be chosen. */
export async function fetchCorporate(text: string): Promise<CompanyInformation[]> {
  const term = cleanTerm(text);
  if (!term) return [];
  const { results } = await CorporateApi.searchCorporate({ term, perPage: MOST_RESULTS });
  return results.filter(({ siren }) => siren).map((company) => ({ ...company, id: company.siren }));
}
