/*
 * Asks for the country of birth, and for the city as well when the form says the country is
 * France. Each field is typed into first and then settled by pressing a suggestion. The typed
 * texts are kept apart from the chosen values: `useBirthplaceForm` holds the country code and the
 * city, while the texts only drive the searches and the display. Choosing a row sets both and
 * closes the list; typing clears the chosen value and opens the list again.
 */
import { useCallback, useMemo, useState } from 'react';
import type { Country } from '@/business/corporate/ToolsApi';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { KeyboardAwareScrollViewWrapper } from '@/ui/containers/KeyboardAwareScrollViewWrapper';
import { useTouchRest } from '@/ui/navigation/TouchRest';
import { PageHeading } from '@/ui/pages/PageHeading';
import { MapPin } from '@/ui/pictures/MapPin';
import { BackgroundHeader } from './BackgroundHeader';
import { BirthplaceField } from './BirthplaceField';
import { LIST_HEIGHT, SuggestionList } from './SuggestionList';
import { filterCountries, useBirthplaceCountries } from './useBirthplaceCountries';
import { useBirthplaceForm } from './useBirthplaceForm';
import { type PostalCity, useCitySearch } from './useCitySearch';

const TEXTS = 'screens.kyc.identity.birthplace';

/**
 * Both label functions live outside the component so that they stay the same between renders; a
 * new function each time would make the memoised SuggestionList draw again. The label also serves
 * as the id of a row, and the zip code keeps two cities of the same name apart.
 */
const getCountryLabel = ({ name }: Country) => name;
const getCityLabel = ({ cityName, zipCode }: PostalCity) => `${cityName} ${zipCode}`;

export function BirthplaceScreen() {
  const { t } = useTranslation();
  const form = useBirthplaceForm();
  const { setCountryCode, setCity } = form;
  // What remains of each hook's result goes straight to its list, which needs `isLoading` and
  // `reload` from it.
  const { countries, ...countriesLoad } = useBirthplaceCountries();
  const { searchCity, setSearchCity, cities, ...citiesLoad } = useCitySearch();
  const [searchCountry, setSearchCountry] = useState('');
  const [isCountryListOpen, setIsCountryListOpen] = useState(false);
  const [isCityListOpen, setIsCityListOpen] = useState(false);
  // When a list closes, what lies beneath it comes to the place of the row that was pressed.
  const rest = useTouchRest();
  // Stays undefined as long as there are no countries, so that the list can show its loader or its
  // error; an empty array would read as "no result". The memo also hands over the same array while
  // somebody types in the city field.
  const foundCountries = useMemo(
    () => countries && filterCountries(countries, searchCountry),
    [countries, searchCountry],
  );

  // Kept stable with useCallback for the memoised list, like the choice of a city below.
  const chooseCountry = useCallback(
    ({ name, code }: Country) => {
      rest();
      setSearchCountry(name);
      setCountryCode(code);
      setIsCountryListOpen(false);
    },
    [rest, setCountryCode],
  );
  const chooseCity = useCallback(
    (city: PostalCity) => {
      rest();
      // The field then reads "Lyon - 69001", while the row read "Lyon 69001". The form gets the
      // city object itself, so this text is only for display and search.
      setSearchCity(`${city.cityName} - ${city.zipCode}`);
      setCity(city);
      setIsCityListOpen(false);
    },
    [rest, setCity, setSearchCity],
  );

  // Leaving a field only tells the form and doesn't close the list, so a row can still be pressed
  // after the focus has gone. The country list opens on focus even without a text; the city list
  // waits for at least one character.
  return (
    <KeyboardAwareScrollViewWrapper
      // The list stays in view above the keyboard, together with its field.
      bottomOffset={LIST_HEIGHT}
      contentContainerStyle={{ padding: scaleUsingWidth(16), gap: scaleUsingHeight(12) }}
    >
      <BackgroundHeader>
        <MapPin />
      </BackgroundHeader>
      <PageHeading text={t(`${TEXTS}.info`)} />
      <BirthplaceField
        label={t(`${TEXTS}.form.country`)}
        value={searchCountry}
        error={form.lacks('country') ? t(`${TEXTS}.form.errors.country`) : undefined}
        onFocus={() => setIsCountryListOpen(true)}
        onBlur={() => form.leave('country')}
        onChangeText={(text) => {
          setSearchCountry(text);
          // The text may no longer fit the chosen country: changing "France" to "Franc" drops the
          // code until a row is pressed again.
          setCountryCode(undefined);
          setIsCountryListOpen(true);
        }}
      >
        {isCountryListOpen && (
          <SuggestionList
            {...countriesLoad}
            items={foundCountries}
            getLabel={getCountryLabel}
            onPress={chooseCountry}
          />
        )}
      </BirthplaceField>
      {form.isFrench && (
        <BirthplaceField
          label={t(`${TEXTS}.form.city`)}
          value={searchCity}
          error={form.lacks('city') ? t(`${TEXTS}.form.errors.city`) : undefined}
          onFocus={() => setIsCityListOpen(true)}
          onBlur={() => form.leave('city')}
          onChangeText={(text) => {
            setSearchCity(text);
            // Without this the earlier city would stay chosen beneath a text that names another
            // one.
            setCity(undefined);
            setIsCityListOpen(true);
          }}
        >
          {isCityListOpen && searchCity !== '' && (
            <SuggestionList {...citiesLoad} items={cities} getLabel={getCityLabel} onPress={chooseCity} />
          )}
        </BirthplaceField>
      )}
      <Buttons.Primary
        label={t(`${TEXTS}.button`)}
        withoutSpacing
        noMargin
        style={{ marginTop: 'auto' }}
        disabled={!form.canSubmit}
        loading={form.isLoading}
        onPress={form.submit}
      />
    </KeyboardAwareScrollViewWrapper>
  );
}
