import { fetchCountries } from '@/business/corporate/corporateActions';
import type { Country } from '@/business/corporate/ToolsApi';
import { straightenApostrophes } from '@/core/format/straightenApostrophes';
import { useLoad } from '@/core/sagas/useLoad';

/** Those whose name begins with the text, whatever its case. One without a name can't be shown. */
export function filterCountries(countries: Country[], text: string): Country[] {
  const simplify = (value: string) => straightenApostrophes(value).toLowerCase();
  return countries.filter(({ name }) => name && simplify(name).startsWith(simplify(text)));
}

export function useBirthplaceCountries() {
  const { data, isLoading, reload } = useLoad<Country[]>(fetchCountries);
  // Without any, nobody could go on.
  return { countries: data?.length ? data : undefined, isLoading, reload };
}
