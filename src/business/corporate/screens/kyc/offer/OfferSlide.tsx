/*
 * Places one card of the carousel by its distance from `position`, which may be a fraction while
 * the cards move.
 */
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import type { CardOfferType } from '@/business/corporate/corporateTypes';
import { deviceWidth, scaleUsingWidth } from '@/core/brand/scaling';
import { OfferCard } from './OfferCard';

/**
 * Less than the slide's own width, so the neighbours' frames reach into the screen.
 */
export const SLIDE_STEP = deviceWidth - scaleUsingWidth(55);

type OfferSlideProps = { activeOffer: CardOfferType; index: number; position: SharedValue<number> };

/** An offer in its place on the carousel. */
export function OfferSlide({ activeOffer, index, position }: OfferSlideProps) {
  const animatedStyle = useAnimatedStyle(() => {
    // With `position` at 0.5, the slide at index 1 is half a step to the right and scaled to
    // 0.975. From one step away on, the clamp holds the scale at 0.95.
    const distance = index - position.get();
    const scale = interpolate(Math.abs(distance), [0, 1], [1, 0.95], Extrapolation.CLAMP);
    return { transform: [{ translateX: distance * SLIDE_STEP }, { scale }] };
  });
  return (
    <Animated.View style={[{ position: 'absolute', width: deviceWidth }, animatedStyle]}>
      <OfferCard activeOffer={activeOffer} />
    </Animated.View>
  );
}
