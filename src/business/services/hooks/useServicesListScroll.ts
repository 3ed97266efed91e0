import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { findClosestIndex } from '@/business/services/findClosestIndex';
import type { ServicesFilter } from '@/business/services/servicesTypes';

/** Whether it is the user who scrolls, not a chip that was pressed. */
function useServicesListIsUserScrolling() {
  const isUserScrolling = useRef(false);
  const follow = () => {
    isUserScrolling.current = true;
  };
  return {
    isUserScrolling,
    onScrollBeginDrag: follow,
    onMomentumScrollEnd: () => {
      isUserScrolling.current = false;
    },
    // A browser reports neither of them.
    browserEvents: { onWheel: follow, onTouchMove: follow },
  };
}

type ScrollOptions = {
  filters: ServicesFilter[];
  thresholds: number[];
  activeFilter: string;
  onIndexChange: (index: number) => void;
};

/** Tells, while the user scrolls, which section is the nearest to the top. */
export function useServicesListScroll({ filters, thresholds, activeFilter, onIndexChange }: ScrollOptions) {
  const userScrolling = useServicesListIsUserScrolling();
  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    if (!userScrolling.isUserScrolling.current) return;
    const closest = findClosestIndex(nativeEvent.contentOffset.y, thresholds);
    if (closest !== filters.findIndex(({ id }) => id === activeFilter)) onIndexChange(closest);
  }
  return { onScroll, ...userScrolling };
}
