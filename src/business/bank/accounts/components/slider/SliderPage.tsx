import { memo } from 'react';
import { Pressable } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { deviceWidth } from '@/core/brand/scaling';
import { SliderCard } from './SliderCard';
import type { SliderItem } from './SliderItem';

/** So much of the screen's width is left to the edges of the neighbours. */
const NEIGHBOURS = 52;

type SliderPageProps = SliderItem & {
  index: number;
  /** Where the carousel stands, counted in pages. */
  position: SharedValue<number>;
  onPress: (index: number, accountId: string) => void;
};

function Page({ index, position, onPress, ...item }: SliderPageProps) {
  const animatedStyle = useAnimatedStyle(() => {
    const distance = index - position.get();
    const scale = interpolate(Math.abs(distance), [0, 1], [0.9, 0.81], Extrapolation.CLAMP);
    return { transform: [{ translateX: distance * (deviceWidth - NEIGHBOURS) }, { scale }] };
  });
  return (
    <Animated.View style={[{ position: 'absolute', width: deviceWidth, height: 127 }, animatedStyle]}>
      <Pressable role="button" onPress={() => onPress(index, item.accountId)} style={{ flex: 1 }}>
        <SliderCard {...item} />
      </Pressable>
    </Animated.View>
  );
}

/** A card in its place on the carousel. It's drawn again only when something on it has changed. */
export const SliderPage = memo(Page);
