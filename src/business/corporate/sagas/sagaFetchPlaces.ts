import { call } from 'redux-saga/effects';
import { CommunesApi } from '@/business/corporate/CommunesApi';
import type { fetchCities } from '@/business/corporate/corporateActions';
import type { City } from '@/business/corporate/corporateTypes';
import { type Country, ToolsApi } from '@/business/corporate/ToolsApi';

// The look-ups of a place of birth. Their screen sees which of them is missing, and offers to look again.

export function* sagaFetchCountries() {
  try {
    const countries: Country[] = yield call(ToolsApi.getCountries);
    return countries;
  } catch {
    return null;
  }
}

export function* sagaFetchCities({ payload }: ReturnType<typeof fetchCities>) {
  try {
    const cities: City[] = yield call(CommunesApi.getCities, payload.cityName, payload.zipCode);
    return cities;
  } catch {
    return null;
  }
}
