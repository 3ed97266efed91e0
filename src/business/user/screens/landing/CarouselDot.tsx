import Animated, { clamp, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { THEME } from '@/core/brand/theme';

export const DOT_SIZE = 8;
/** From one dot to the next. */
export const DOT_STEP = DOT_SIZE + 4;
/** How much wider the pill is than a dot: a dot that it has passed moves on by as much. */
export const PILL_EXCESS = 24;

type CarouselDotProps = { index: number; position: SharedValue<number> };

export function CarouselDot({ index, position }: CarouselDotProps) {
  const moving = useAnimatedStyle(() => ({
    transform: [{ translateX: -PILL_EXCESS * clamp(position.value - index, 0, 1) }],
  }));
  return (
    <Animated.View
      style={[
        {
          position: 'absolute',
          left: PILL_EXCESS + DOT_STEP * index,
          width: DOT_SIZE,
          height: DOT_SIZE,
          borderRadius: DOT_SIZE / 2,
          backgroundColor: THEME.info[200],
        },
        moving,
      ]}
    />
  );
}
