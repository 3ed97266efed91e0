/*
 * Shows the additional services as a row of filter chips over a list by category, or a skeleton
 * while they load, or an error with a retry. The screen owns the refs to both the chips and the
 * list, and so links them: a pressed chip moves the two together. The active filter is shared as
 * well, since the list sets it while it is scrolled.
 */
import { useCallback, useRef } from 'react';
import { type FlatList, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useAdditionalServices } from '@/business/services/hooks/useAdditionalServices';
import { useServicesCategories } from '@/business/services/hooks/useServicesCategories';
import { useServicesFilters } from '@/business/services/hooks/useServicesFilters';
import { fetchCorporateOffer } from '@/business/user/userActions';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { GenericError } from '@/ui/block/GenericError';
import { TAB_SCREEN_BACKGROUND_COLOR } from '@/ui/headers/NavBarSmall';
import { WhitePage } from '@/ui/pages/WhitePage';
import { Skeleton } from '@/ui/skeleton/Skeleton';
import { FilterChips } from '@/ui/tabs/FilterChips';
import { ServicesCategoriesList, type ServicesListHandle } from './ServicesCategoriesList';

/** What the customer's offer includes besides the account. */
export function ServicesScreen() {
  const dispatch = useDispatch();
  const { isLoading, error } = useAdditionalServices();
  const servicesCategories = useServicesCategories();
  const list = useRef<ServicesListHandle>(null);
  // Also handed to the list, which centres a chip when scrolling reaches another section.
  const chips = useRef<FlatList>(null);

  // One position serves both: the filter at 2 leads to section 2 and to chip 2. The refs are read
  // at the time of the press, so the callback needs no dependencies and keeps its identity. The
  // optional calls cover the time when neither is mounted.
  const onFilterClick = useCallback((position: number) => {
    list.current?.scrollToService(position);
    chips.current?.scrollToIndex({ index: position, viewPosition: 0.5 });
  }, []);
  const { filters, activeFilter, setActiveFilter } = useServicesFilters({
    servicesCategories,
    onFilterClick,
  });

  function renderContent() {
    // Comes before the error, so the skeleton wins if both are set.
    if (isLoading) {
      return (
        <View style={{ width: '100%' }}>
          <Skeleton.ListItem number={8} />
        </View>
      );
    }
    // The refresh button dispatches the fetch of the corporate offer again.
    if (error) {
      return (
        <View style={{ flex: 1, justifyContent: 'center', padding: scaleUsingWidth(16) }}>
          <GenericError onRefreshPress={() => dispatch(fetchCorporateOffer())} />
        </View>
      );
    }
    // Only here are the chips and the list mounted, and with them their refs filled.
    return (
      <>
        <FilterChips
          ref={chips}
          data={filters}
          activeId={activeFilter}
          style={{ paddingHorizontal: scaleUsingWidth(16), paddingBottom: scaleUsingHeight(16) }}
        />
        <ServicesCategoriesList
          ref={list}
          servicesCategories={servicesCategories}
          filters={filters}
          activeFilter={activeFilter}
          setActiveFilter={setActiveFilter}
          filtersRef={chips}
        />
      </>
    );
  }

  return (
    <WhitePage headerSize="large" backgroundColor={TAB_SCREEN_BACKGROUND_COLOR}>
      {renderContent()}
    </WhitePage>
  );
}
