/*
 * Draws the services under their category headings in one scroll view and keeps it in step with
 * the row of chips, in both directions. Headings and cards report their layout, from which one
 * hook derives a threshold per section. When the list is scrolled, a second hook turns the offset
 * into an index, which activates and centres the matching chip. When a chip is pressed, the parent
 * calls `scrollToService` through the ref, and the list moves to that section's threshold.
 */
import { type Ref, type RefObject, useImperativeHandle, useMemo, useRef } from 'react';
import { type FlatList, Platform, ScrollView, View } from 'react-native';
import type { EnumOfferServiceCategory } from '@/business/corporate/corporateConstants';
import { useServicesListScroll } from '@/business/services/hooks/useServicesListScroll';
import { useServicesListThresholds } from '@/business/services/hooks/useServicesListThresholds';
import type { ServicesCategory, ServicesFilter } from '@/business/services/servicesTypes';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { Typography } from '@/design-system/components/typography/Typography';
import { ServiceCard } from './ServiceCard';

/**
 * Used for the style of the headings and for the sum in `scrollToService`; the two must stay
 * equal, or the list stops beside the heading.
 */
const HEADER_MARGIN = scaleUsingHeight(16);

export type ServicesListHandle = { scrollToService: (position: number) => void };

type ServicesCategoriesListProps = {
  /**
   * Each category's `index` must be a valid position in `filters`, since its heading is read from
   * there.
   */
  servicesCategories: ServicesCategory[];
  filters: ServicesFilter[];
  activeFilter: string;
  setActiveFilter: (category: EnumOfferServiceCategory) => void;
  /** The row of chips. */
  filtersRef: RefObject<FlatList | null>;
  ref?: Ref<ServicesListHandle>;
};

/** The services by category. There are never many, so all are drawn: a chip leads to any of them at once. */
export function ServicesCategoriesList({
  servicesCategories,
  filters,
  activeFilter,
  setActiveFilter,
  filtersRef,
  ref,
}: ServicesCategoriesListProps) {
  const scrollView = useRef<ScrollView>(null);
  const { thresholds, onLayout } = useServicesListThresholds({ filters });
  const { onScroll, onScrollBeginDrag, onMomentumScrollEnd, browserEvents, isUserScrolling } =
    useServicesListScroll({
      filters,
      thresholds,
      activeFilter,
      onIndexChange(index) {
        // An index without a filter, as when the filters are still empty, changes nothing.
        if (!filters[index]) return;
        setActiveFilter(filters[index].id);
        // A `viewPosition` of 0.5 puts the chip in the middle of the row.
        filtersRef.current?.scrollToIndex({ index, viewPosition: 0.5 });
      },
    });

  // The handle closes over `thresholds`, so it is rebuilt when they change; otherwise a chip would
  // lead to offsets measured earlier.
  useImperativeHandle(
    ref,
    () => ({
      // A measured height leaves out the margin, so the margins are added here. If the threshold
      // at position 2 is 900 and the scaled margin 16, the list goes to 900 + 2 × 16 = 932.
      // Position 0 adds nothing.
      scrollToService(position) {
        // Cleared before the scroll starts, because the movement that follows does not come from
        // the user's finger.
        isUserScrolling.current = false;
        // Each section before has a margin over its header.
        scrollView.current?.scrollTo({ y: thresholds[position] + position * HEADER_MARGIN });
      },
    }),
    [thresholds, isUserScrolling],
  );

  // The active filter changes while one scrolls, but it is no dependency here, so the sections are
  // reused. This also keeps the callbacks made by `onLayout(index)` the same, on which the
  // memoised cards rely.
  const sections = useMemo(
    () =>
      servicesCategories.map(({ category, index, data }) => (
        <View key={category}>
          <Typography.Text
            text={filters[index].label.toUpperCase()}
            role="heading"
            family="MONTSERRAT_SEMIBOLD"
            weight="H5"
            color={THEME.info[400]}
            onLayout={onLayout(index)}
            style={{ marginTop: HEADER_MARGIN, marginHorizontal: scaleUsingWidth(16) }}
          />
          {data.map((item) => (
            <ServiceCard key={item.title} item={item} onLayout={onLayout(index)} />
          ))}
        </View>
      )),
    [servicesCategories, filters, onLayout],
  );

  return (
    <ScrollView
      ref={scrollView}
      testID="services"
      style={{ flex: 1, alignSelf: 'stretch' }}
      // Lets the last sections come up to the top.
      contentContainerStyle={{ paddingBottom: scaleUsingHeight(200) }}
      scrollEventThrottle={16}
      onScroll={onScroll}
      onScrollBeginDrag={onScrollBeginDrag}
      onMomentumScrollEnd={onMomentumScrollEnd}
      {...(Platform.OS === 'web' && browserEvents)}
    >
      {sections}
    </ScrollView>
  );
}
