import { memo } from 'react';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { deviceWidth } from '@/core/brand/scaling';
import { SliderCard } from './SliderCard';
import type { SliderItem } from './SliderItem';

export const PAGE_STEP = deviceWidth - 52;

const ACTIVATE = [{ name: 'activate' }];

type SliderPageProps = SliderItem & {
  index: number;
  /** Where the carousel stands, counted in pages. */
  position: SharedValue<number>;
  onChoose: (accountId: string) => void;
};

function Page({ index, position, onChoose, ...item }: SliderPageProps) {
  const animatedStyle = useAnimatedStyle(() => {
    const distance = index - position.get();
    const scale = interpolate(Math.abs(distance), [0, 1], [0.9, 0.81], Extrapolation.CLAMP);
    return { transform: [{ translateX: distance * PAGE_STEP }, { scale }] };
  });
  return (
    <Animated.View
      // A screen reader can't swipe the cards: it brings one to the front by its name.
      accessible
      role="button"
      aria-label={item.name}
      accessibilityActions={ACTIVATE}
      onAccessibilityAction={() => onChoose(item.accountId)}
      style={[{ position: 'absolute', width: deviceWidth, height: 127 }, animatedStyle]}
    >
      <SliderCard {...item} />
    </Animated.View>
  );
}

/** A card in its place on the carousel. It's drawn again only when something on it has changed. */
export const SliderPage = memo(Page);
