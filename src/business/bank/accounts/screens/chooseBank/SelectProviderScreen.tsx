/*
 * Lets the customer pick a bank, or a branch where a bank has several, and leads on to the next
 * step. The entries come from the store and are shown once loaded; typing filters them, and
 * pressing one stores its id before navigating. A bank with branches leads to the branch step,
 * while any other entry is tracked and leads to the disclaimer. A single entry is chosen without a
 * press.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { EnumProviderType } from '@/business/bank/accounts/aggregationConstants';
import { setSelectedProviderId } from '@/business/bank/accounts/aggregationSlice';
import { useMissingBanks } from '@/business/bank/accounts/hooks/useMissingBanks';
import { EnumTrackedEvents } from '@/core/analytics/EnumTrackedEvents';
import { trackEvent } from '@/core/analytics/trackEvent';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { removeAccentsFrom } from '@/core/format/removeAccentsFrom';
import { ConditionalDisplay } from '@/design-system/components/loaders/ConditionalDisplay';
import { Loaded } from '@/ui/containers/Loaded';
import { AutoSuggestInput } from '@/ui/forms/AutoSuggestInput';
import { BankItem, BankList, type BankRow } from './BankList';
import { BankSearchField } from './BankSearchField';
import { type BankEntry, useBankEntries } from './useBankEntries';

function BankChoice({ entries }: { entries: BankEntry[] }) {
  const dispatch = useDispatch();
  const { navigate } = useNavigation<Navigation>();

  const choose = useCallback(
    (entry: BankEntry) => {
      // Stored before the type is looked at, so a bank with branches leaves its id here too, until
      // the choice of a branch replaces it.
      dispatch(setSelectedProviderId(entry.id));
      if (entry.type === EnumProviderType.branch) {
        // The name goes along, not the id, because useBankEntries finds branches by the name they
        // share.
        navigate('AGGREGATED_SELECT_BRANCH', { branch: entry.name ?? '' });
        return;
      }
      dispatch(
        trackEvent({
          eventType: EnumTrackedEvents.TAVIX_PROVIDER_SELECTED,
          eventData: { tavixProvider: entry },
        }),
      );
      navigate('AGGREGATED_QUENNEL_DISCLAIMER');
    },
    [dispatch, navigate],
  );

  // Where there is nothing to choose, the step passes by itself: once, or nobody could go back over it.
  const hasPassed = useRef(false);
  const isFocused = useIsFocused();
  useEffect(() => {
    // Coming back, or a new list from the store, runs this effect again, and the ref is what then
    // keeps the customer here.
    if (entries.length !== 1 || !isFocused || hasPassed.current) return;
    hasPassed.current = true;
    choose(entries[0]);
  }, [entries, isFocused, choose]);

  const rows = useMemo(
    () =>
      entries.map((entry) => ({
        component: BankItem,
        id: entry.id,
        label: entry.name,
        image: entry.logoUrl,
        onPress: () => choose(entry),
        searchedText: removeAccentsFrom(entry.name ?? '').toLowerCase(),
      })),
    [entries, choose],
  );
  const find = useCallback(
    async (query: string): Promise<BankRow[]> => {
      // Keyboards add a space behind a word by themselves.
      const wanted = removeAccentsFrom(query).trim().toLowerCase();
      // An entry without a label stays whatever is typed, and a blank query keeps every row, since
      // each text includes the empty string. "CREDIT" becomes "credit" and so finds "Crédit
      // Horizon", whose searched text is "credit horizon".
      return rows.filter(({ label, searchedText }) => !label || searchedText.includes(wanted));
    },
    [rows],
  );

  return (
    <View style={{ flex: 1, padding: scaleUsingWidth(16) }}>
      <AutoSuggestInput input={BankSearchField} list={BankList} fetchSuggestions={find} spaceBetween={20} />
    </View>
  );
}

/** The choice of a bank, or of a bank's branch. */
export function SelectProviderScreen({ route }: { route: { params?: { branch: string } } }) {
  const entries = useBankEntries(route.params?.branch);
  const loading = useMissingBanks();
  return (
    <Loaded {...loading} data={entries} placeholder={<ConditionalDisplay display={false} />}>
      {(found) => found.length > 0 && <BankChoice entries={found} />}
    </Loaded>
  );
}
