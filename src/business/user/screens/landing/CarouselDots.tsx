/*
 * Draws a row of dots with a wide pill that slides over them and takes the colour of the slide in
 * front. Pill and dots follow the same shared value, without a new render.
 */
import { View } from 'react-native';
import Animated, { interpolateColor, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { THEME } from '@/core/brand/theme';
import { CarouselDot, DOT_SIZE, DOT_STEP, PILL_EXCESS } from './CarouselDot';

/**
 * Doubles as the input range of the colours, which needs one entry per colour.
 */
const SLIDES = THEME.appCarousel.map((_, index) => index);
const PILL_WIDTH = DOT_SIZE + PILL_EXCESS;

/** `position` counts slides, and follows the finger between them. */
export function CarouselDots({ position }: { position: SharedValue<number> }) {
  // At position 1 the pill covers 12 to 44, and dot 0 has moved from 24 to 0.
  const moving = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(position.value, SLIDES, THEME.appCarousel),
    transform: [{ translateX: DOT_STEP * position.value }],
  }));
  return (
    <View style={{ width: PILL_WIDTH + DOT_STEP * (SLIDES.length - 1), height: DOT_SIZE }}>
      {SLIDES.map((index) => (
        <CarouselDot key={index} index={index} position={position} />
      ))}
      <Animated.View style={[{ width: PILL_WIDTH, height: DOT_SIZE, borderRadius: DOT_SIZE }, moving]} />
    </View>
  );
}
