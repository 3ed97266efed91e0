import type { ReactNode } from 'react';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { deviceWidth } from '@/core/brand/scaling';

/** How far the speed of a release carries, in seconds. */
const MOMENTUM = 0.15;
/** So much of a step leads to the next page. */
const ENOUGH = 0.2;
/** Past the first and last page the carousel follows the finger only so much. */
const RESISTANCE = 0.3;

export const MOVE = { duration: 250 };

type CarouselProps = {
  /** Where the carousel stands, counted in pages. Setting it moves the carousel without a call of `onSnap`. */
  position: SharedValue<number>;
  /** The page where it rests, or that it is heading for. */
  front: SharedValue<number>;
  pageCount: number;
  /** From one page to the next. The rest of the screen's width shows the edges of the neighbours. */
  pageStep: number;
  height: number;
  onPress?: () => void;
  onDrag?: () => void;
  /** Told when a page has come to rest after a drag, also if it is the same one. */
  onSnap: (index: number) => void;
  children: ReactNode;
};

/** Follows the finger from page to page. Nothing is drawn by React on the way. */
export function Carousel({
  position,
  front,
  pageCount,
  pageStep,
  height,
  onPress,
  onDrag,
  onSnap,
  children,
}: CarouselProps) {
  const start = useSharedValue<number | null>(null);

  const drag = Gesture.Pan()
    .activeOffsetX([-10, 10])
    .failOffsetY([-10, 10])
    .onStart(() => {
      start.set(position.get());
      if (onDrag) scheduleOnRN(onDrag);
    })
    .onUpdate(({ translationX }) => {
      const wanted = (start.get() ?? 0) - translationX / pageStep;
      const nearest = Math.min(Math.max(wanted, 0), pageCount - 1);
      position.set(nearest + (wanted - nearest) * RESISTANCE);
    })
    .onFinalize(({ translationX, velocityX }) => {
      if (start.get() === null) return;
      start.set(null);
      const steps = -(translationX + velocityX * MOMENTUM) / pageStep;
      const aim = front.get() + (Math.abs(steps) < ENOUGH ? 0 : Math.sign(steps));
      const page = Math.min(Math.max(aim, 0), pageCount - 1);
      front.set(page);
      position.set(
        withTiming(page, MOVE, (finished) => {
          if (finished) scheduleOnRN(onSnap, page);
        }),
      );
    });

  // Not a button: with a mouse the end of a drag would press it, and React would draw it under the finger.
  const press = Gesture.Tap()
    .maxDistance(10)
    .onEnd(() => {
      if (onPress) scheduleOnRN(onPress);
    });

  return (
    <GestureDetector gesture={Gesture.Race(drag, press)}>
      <Animated.View style={{ width: deviceWidth, height, overflow: 'hidden' }}>{children}</Animated.View>
    </GestureDetector>
  );
}
