/*
 * Joins a search field, a list of results and the request between them into the panel where a user
 * looks for a company. What is typed goes to `search`, which waits for a pause, counts the search
 * and asks `fetchCorporate`. The results return through `AutoSuggestInput` to
 * `SearchCorporateList`, which gets `goToPage` to lead on from a chosen company.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { SearchPanel } from '@/business/corporate/components/SearchPanel';
import { EnumTrackedEvents } from '@/core/analytics/EnumTrackedEvents';
import { trackEvent } from '@/core/analytics/trackEvent';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Message } from '@/ui/block/Message';
import { AutoSuggestInput } from '@/ui/forms/AutoSuggestInput';
import { FieldSearch } from '@/ui/forms/FieldSearch';
import { OnboardingRocket } from '@/ui/pictures/OnboardingRocket';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';
import { fetchCorporate } from './fetchCorporate';
import { runLast } from './runLast';
import { SearchCorporateList } from './SearchCorporateList';

/** How long the user has to stop typing before a search starts, in milliseconds. */
const PAUSE = 750;

export function CorporateSearchPanel({ goToPage }: Pick<StepPageProps, 'goToPage'>) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  // The state holds one debounced function for the life of the panel. Its timer lives in the
  // closure that `runLast` returns, so a new one at each render could not cancel the calls of the
  // one before, and typing would start several searches.
  const [search] = useState(() =>
    runLast((text: string) => {
      // Tracked inside the delayed action, so three quick changes within the pause count as one
      // search, not three.
      dispatch(trackEvent(EnumTrackedEvents.SEARCH_COMPANY));
      return fetchCorporate(text);
    }, PAUSE),
  );

  return (
    <SearchPanel
      picture={<OnboardingRocket />}
      title={t('onboardingCorporate.select.headline')}
      note={<Message withIcon variant="important" content={t('onboardingCorporate.select.infos')} />}
    >
      <AutoSuggestInput
        input={({ value, onChangeText }) => (
          <View style={{ paddingHorizontal: scaleUsingWidth(16) }}>
            <FieldSearch
              value={value}
              onChange={onChangeText}
              placeholder={t('onboardingCorporate.select.placeholderSearch')}
            />
          </View>
        )}
        list={({ items, loading }) => (
          <SearchCorporateList items={items} isLoading={loading} goToPage={goToPage} />
        )}
        fetchSuggestions={search}
        spaceBetween={scaleUsingHeight(20)}
      />
    </SearchPanel>
  );
}
