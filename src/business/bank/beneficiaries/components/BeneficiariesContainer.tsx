/*
 * Offers the saved beneficiaries with a search by name. When the screen gets the focus, the
 * transfer process is reset and the beneficiaries of the internal account are requested. The
 * answer isn't used directly: the list comes from the store, through `useSearch`, whose filter
 * `AutoSuggestInput` gets and whose finds go to `BeneficiariesList`. `NoBeneficiary` is given to
 * `Loaded` for the case that there are none.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { selectInternalAccount } from '@/business/bank/accounts/accountsSelectors';
import { fetchBeneficiaries } from '@/business/bank/beneficiaries/beneficiariesActions';
import { selectBeneficiaries } from '@/business/bank/beneficiaries/beneficiariesSelectors';
import type { Beneficiary } from '@/business/bank/beneficiaries/beneficiariesTypes';
import { resetProcess } from '@/business/bank/transfers/transferPageSlice';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { removeAccentsFrom } from '@/core/format/removeAccentsFrom';
import { useLoadAtFocus } from '@/core/sagas/useLoad';
import { PageLoader } from '@/design-system/components/loaders/PageLoader';
import { Loaded } from '@/ui/containers/Loaded';
import { AutoSuggestInput } from '@/ui/forms/AutoSuggestInput';
import { SearchField } from '@/ui/forms/SearchField';
import { BeneficiariesList } from './BeneficiariesList';
import { NoBeneficiary } from './NoBeneficiary';

type BeneficiariesContainerProps = {
  onAddBeneficiary: () => void;
  onPressBeneficiary: (beneficiary: Beneficiary) => void;
  searchInputPlaceholder?: string;
};

/**
 * Depends on no props, so one element made at import serves all renders.
 */
const LOADER = (
  <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
    <PageLoader />
  </View>
);

/** Searches the names, whose accents and capitals don't count. */
function useSearch() {
  const beneficiaries = useSelector(selectBeneficiaries);
  // The names are prepared once for each new list and not at each letter. A missing name counts as
  // an empty text, which only an empty query finds.
  const entries = useMemo(
    () =>
      beneficiaries.map((beneficiary) => ({
        beneficiary,
        searchedText: removeAccentsFrom(beneficiary.nameAccount ?? '').toLowerCase(),
      })),
    [beneficiaries],
  );
  // Stays the same function until the entries change.
  return useCallback(
    async (query: string) => {
      // Keyboards add a space behind a word by themselves.
      const wanted = removeAccentsFrom(query).trim().toLowerCase();
      // The query "Éli " becomes "eli" and finds "Amélie", prepared as "amelie". An empty query is
      // contained in each text, so it gives the whole list in its stored order.
      return entries
        .filter(({ searchedText }) => searchedText.includes(wanted))
        .map(({ beneficiary }) => beneficiary);
    },
    [entries],
  );
}

/** The choice of a saved beneficiary. Each time it comes to the front, a new transfer begins. */
export function BeneficiariesContainer({
  onAddBeneficiary,
  onPressBeneficiary,
  searchInputPlaceholder = '',
}: BeneficiariesContainerProps) {
  const dispatch = useDispatch();
  const accountId = useSelector(selectInternalAccount)?.id;
  const beneficiaries = useSelector(selectBeneficiaries);
  // Held above `Loaded`, and handed back to the input as its `defaultQuery`.
  const [query, setQuery] = useState('');
  const search = useSearch();

  // `useFocusEffect` runs again whenever it gets another function. Without `useCallback`, each
  // render in front, even one for a typed letter, would reset the process again.
  useFocusEffect(
    useCallback(() => {
      dispatch(resetProcess());
    }, [dispatch]),
  );
  // As long as no internal account is known there's nothing to ask for, and a promise of null
  // takes the place of the request.
  const loading = useLoadAtFocus(() =>
    accountId ? fetchBeneficiaries({ accountId }) : Promise.resolve(null),
  );

  // During a load `data` is null even if the store has beneficiaries. That also keeps a list that
  // is still empty from passing for the final answer.
  return (
    <Loaded
      {...loading}
      data={loading.isLoading ? null : beneficiaries}
      placeholder={LOADER}
      empty={<NoBeneficiary onAddBeneficiary={onAddBeneficiary} />}
    >
      {() => (
        <View style={{ flex: 1, paddingTop: scaleUsingWidth(16), paddingHorizontal: scaleUsingWidth(16) }}>
          <AutoSuggestInput
            defaultQuery={query}
            input={({ value, onChangeText }) => (
              <SearchField
                label={searchInputPlaceholder}
                value={value}
                onChangeText={(text) => {
                  onChangeText(text);
                  // The list gives way to each new load, and the search is to outlive that.
                  setQuery(text);
                }}
              />
            )}
            list={({ items, loading: isSearching }) => (
              <BeneficiariesList
                beneficiaries={items}
                isSearching={isSearching}
                onAddBeneficiary={onAddBeneficiary}
                onPressBeneficiary={onPressBeneficiary}
              />
            )}
            fetchSuggestions={search}
            spaceBetween={20}
          />
        </View>
      )}
    </Loaded>
  );
}
