import { useCallback, useEffect, useMemo, useState } from 'react';
import { fetchCities } from '@/business/corporate/corporateActions';
import type { City } from '@/business/corporate/corporateTypes';
import { useAsync } from '@/core/sagas/useAsync';

/** How long the user has to stop typing before a search starts, in milliseconds. */
const PAUSE = 500;

export type PostalCity = Required<City>;

/** Five digits are a postcode. */
export const getCitySearch = (text: string) =>
  /^\d{5}$/.test(text) ? { zipCode: text } : { cityName: text };

/** Finds French communes while their name or postcode is typed. */
export function useCitySearch() {
  const [searchCity, setSearchCity] = useState('');
  const [isTyping, setIsTyping] = useState(false);
  const [search, { data, isLoading }] = useAsync<[string], City[]>(
    (text) => fetchCities(getCitySearch(text)),
    { newestWins: true },
  );

  useEffect(() => {
    // The look-up may answer an empty text with every commune of the country.
    if (!searchCity) return;
    const timer = setTimeout(() => {
      setIsTyping(false);
      search(searchCity);
    }, PAUSE);
    return () => clearTimeout(timer);
  }, [searchCity, search]);

  // Without a postcode a commune can't be chosen.
  const cities = useMemo(() => data?.filter((city): city is PostalCity => !!city.zipCode), [data]);
  const change = useCallback((text: string) => {
    setIsTyping(true);
    setSearchCity(text);
  }, []);
  return {
    searchCity,
    setSearchCity: change,
    cities,
    isLoading: isTyping || isLoading,
    reload: useCallback(() => void search(searchCity), [search, searchCity]),
  };
}
