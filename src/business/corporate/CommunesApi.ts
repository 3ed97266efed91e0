import type { City } from '@/business/corporate/corporateTypes';
import { ApiClient } from '@/core/requests/ApiClient';
import { SETTINGS } from '@/settings';

type Commune = { nom: string; codesPostaux: string[] };

/** One entry for each postcode, and one for a commune that has none. */
export const mapCitiesFromApi = (communes: Commune[]): City[] =>
  communes.flatMap(({ nom, codesPostaux }) =>
    codesPostaux.length > 0
      ? codesPostaux.map((zipCode) => ({ cityName: nom, zipCode }))
      : [{ cityName: nom }],
  );

/** The public look-up of French communes. It is no service of ours: the client sends it no token. */
export const CommunesApi = {
  async getCities(cityName?: string, zipCode?: string): Promise<City[]> {
    const search = zipCode ? { codePostal: zipCode } : { nom: cityName };
    const { data } = await ApiClient.get(`${SETTINGS.COMMUNES_API_HOST}/communes`, {
      params: { ...search, format: 'json', geometry: 'centre' },
    });
    return mapCitiesFromApi(data);
  },
};
