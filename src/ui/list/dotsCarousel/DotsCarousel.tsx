import { Dimensions, type StyleProp, View, type ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { ActiveDot, Dot } from './Dot';

const CONTAINER: ViewStyle = {
  width: Dimensions.get('window').width,
  alignItems: 'center',
  marginBottom: scaleUsingHeight(15),
};

type DotsCarouselProps = {
  /** The carousel's pages, to be counted. */
  slides: readonly unknown[];
  /** Where the carousel stands: 0 is its first page, 0.5 half-way to the second. */
  animValue: SharedValue<number>;
  style?: { container?: StyleProp<ViewStyle> };
};

/** Tells which page of a carousel is shown. */
export function DotsCarousel({ slides, animValue, style }: DotsCarouselProps) {
  return (
    <View style={style?.container ?? CONTAINER}>
      <View style={{ flexDirection: 'row' }}>
        {slides.slice(1).map((_, index) => (
          <Dot key={index} index={index} animValue={animValue} />
        ))}
        <ActiveDot animValue={animValue} />
      </View>
    </View>
  );
}
