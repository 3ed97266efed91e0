import { fetchCountries } from '@/business/corporate/corporateActions';
import type { Country } from '@/business/corporate/ToolsApi';
import { removeAccentsFrom } from '@/core/format/removeAccentsFrom';
import { useLoad } from '@/core/sagas/useLoad';

const simplify = (text: string) => removeAccentsFrom(text).replace('’', "'").toLowerCase();

/**
 * Those whose name begins with the text, whatever its case and accents: few type the first one of "Égypte". A country
 * without a name can't be shown.
 */
export function filterCountries(countries: Country[], text: string): Country[] {
  const wanted = simplify(text.trim());
  return countries.filter(({ name }) => name && simplify(name).startsWith(wanted));
}

export function useBirthplaceCountries() {
  const { data, isLoading, reload } = useLoad<Country[]>(fetchCountries);
  // Without any, nobody could go on.
  return { countries: data?.length ? data : undefined, isLoading, reload };
}
