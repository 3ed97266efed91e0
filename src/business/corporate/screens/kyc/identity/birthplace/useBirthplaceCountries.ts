import { fetchCountries } from '@/business/corporate/corporateActions';
import type { Country } from '@/business/corporate/ToolsApi';
import { useLoad } from '@/core/sagas/useLoad';

/** Those whose name begins with the text, whatever its case. One without a name can't be shown. */
export function filterCountries(countries: Country[], text: string): Country[] {
  const wanted = text.toLowerCase();
  return countries.filter(({ name }) => name?.toLowerCase().startsWith(wanted));
}

export function useBirthplaceCountries() {
  const { data, isLoading, reload } = useLoad<Country[]>(fetchCountries);
  // Without any, nobody could go on.
  return { countries: data?.length ? data : undefined, isLoading, reload };
}
