/*
 * Lays slides side by side in a horizontal pager and keeps two records of where it stands. A
 * shared value follows the scroll continuously and drives the dots, while the parent's index
 * changes only when another page becomes the nearest. Scrolling through the ref takes the same
 * path as a swipe, so a caller need not set the index itself.
 */
import type { ReactElement, Ref } from 'react';
import { ScrollView, type ScrollViewProps, type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { deviceWidth, scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { DotsCarousel } from '@/ui/list/dotsCarousel/DotsCarousel';

const CONTAINER: ViewStyle = {
  flex: 1,
  alignSelf: 'center',
  alignItems: 'center',
  width: deviceWidth,
  paddingBottom: scaleUsingHeight(30),
};

type TutorialSliderProps = {
  /**
   * Each needs a unique key of its own, which is reused for the page around it.
   */
  slides: ReactElement[];
  /** The page in view, which follows every swipe. */
  index: number;
  setIndex: (index: number) => void;
  /** Of each page, which scrolls if it is too high. */
  listeners?: Pick<ScrollViewProps, 'onLayout' | 'onContentSizeChange'>;
  /**
   * A given container replaces the default one entirely, including its width and bottom padding.
   */
  style?: { container?: StyleProp<ViewStyle> };
  /** Each page is as wide as the screen. */
  ref?: Ref<Animated.ScrollView>;
};

/** Pages to leaf through, with a dot for each below them. */
export function TutorialSlider({ slides, index, setIndex, listeners, style, ref }: TutorialSliderProps) {
  const position = useSharedValue(0);
  // The position counts in pages: on a screen 400 wide, an offset of 560 gives 1.4 and page 1,
  // while 640 gives 1.6 and page 2. The handler runs on the UI thread, so setIndex has to be
  // scheduled on the React Native one.
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    position.set(contentOffset.x / deviceWidth);
    const page = Math.round(position.get());
    if (page !== index) scheduleOnRN(setIndex, page);
  });

  return (
    <View style={style?.container ?? CONTAINER}>
      <Animated.ScrollView
        ref={ref}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        onScroll={onScroll}
        scrollEventThrottle={16}
        style={{ width: deviceWidth }}
      >
        {slides.map((slide) => (
          <ScrollView
            key={slide.key}
            {...listeners}
            showsVerticalScrollIndicator={false}
            alwaysBounceVertical={false}
            style={{ width: deviceWidth, height: '100%' }}
            contentContainerStyle={{ paddingHorizontal: scaleUsingWidth(30) }}
          >
            {slide}
          </ScrollView>
        ))}
      </Animated.ScrollView>
      <DotsCarousel slides={slides} animValue={position} style={{ container: { alignItems: 'center' } }} />
    </View>
  );
}
