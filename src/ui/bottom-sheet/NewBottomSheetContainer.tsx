import { type ReactNode, useState } from 'react';
import { Dimensions, type LayoutChangeEvent } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { getSheetOffsets } from './getSheetOffsets';
import { NewBottomSheetContext } from './NewBottomSheetContext';

const TOP_HEIGHT = 0.39 * Dimensions.get('window').height;

type NewBottomSheetContainerProps = {
  topContainerHeight?: number;
  /** A `Top`, then a `Bottom`. */
  children: ReactNode;
};

/** A scrolling page whose header stays in view while a white sheet rises until it docks under it. */
export function NewBottomSheetContainer({
  topContainerHeight = TOP_HEIGHT,
  children,
}: NewBottomSheetContainerProps) {
  const scrollY = useSharedValue(0);
  const [headerHeight, setHeaderHeight] = useState(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));
  const value = {
    scrollY,
    stops: getSheetOffsets(topContainerHeight, headerHeight),
    topContainerHeight,
    onInnerHeaderLayout: ({ nativeEvent }: LayoutChangeEvent) => setHeaderHeight(nativeEvent.layout.height),
  };
  return (
    <NewBottomSheetContext value={value}>
      <Animated.ScrollView
        onScroll={onScroll}
        scrollEventThrottle={1}
        bounces={false}
        overScrollMode="never"
        style={{ flex: 1, width: '100%' }}
        // What is moved down would make the page longer in a browser, and that without end.
        contentContainerStyle={{ flexGrow: 1, overflow: 'hidden' }}
      >
        {children}
      </Animated.ScrollView>
    </NewBottomSheetContext>
  );
}
