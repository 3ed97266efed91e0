import type { ReactElement, Ref } from 'react';
import { type FlatList, type StyleProp, View, type ViewStyle } from 'react-native';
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

/** Known beforehand, so that any page can be gone to. */
const getItemLayout = (_: unknown, index: number) => ({
  length: deviceWidth,
  offset: deviceWidth * index,
  index,
});

type TutorialSliderProps = {
  slides: ReactElement[];
  /** The page in view, which follows every swipe. */
  index: number;
  setIndex: (index: number) => void;
  style?: { container?: StyleProp<ViewStyle> };
  /** Its `scrollToIndex` leads to a page. */
  ref?: Ref<FlatList<ReactElement>>;
};

/** Pages to leaf through, with a dot for each below them. */
export function TutorialSlider({ slides, index, setIndex, style, ref }: TutorialSliderProps) {
  const position = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    position.set(contentOffset.x / deviceWidth);
    const page = Math.round(position.get());
    if (page !== index) scheduleOnRN(setIndex, page);
  });

  return (
    <View style={style?.container ?? CONTAINER}>
      <Animated.FlatList
        ref={ref}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        data={slides}
        keyExtractor={(_, page) => String(page)}
        getItemLayout={getItemLayout}
        onScroll={onScroll}
        scrollEventThrottle={16}
        style={{ width: deviceWidth }}
        renderItem={({ item }) => (
          <View style={{ width: deviceWidth, paddingHorizontal: scaleUsingWidth(30) }}>{item}</View>
        )}
      />
      <DotsCarousel slides={slides} animValue={position} style={{ container: { alignItems: 'center' } }} />
    </View>
  );
}
