/*
 * Turns a scroll offset into three animated styles: one for the amount, one for the subtitle and
 * one for an overlay. Layout callbacks fill the measures, the container's height sets how far one
 * must scroll, and all the styles follow the same progress, so they start and end together.
 */
import type { LayoutChangeEvent } from 'react-native';
import {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated';
import { scaleUsingWidth } from '@/core/brand/scaling';

const COMPACT = 0.75;
const MARGIN = scaleUsingWidth(16);
const UNKNOWN = { width: 0, height: 0 };

/**
 * Lets the balance shrink into the left corner while the page under it scrolls. All measures are shared values, so
 * that React draws nothing on the way.
 */
export function useBalanceAnimation(scrollY: SharedValue<number>) {
  const container = useSharedValue(UNKNOWN);
  const amount = useSharedValue(UNKNOWN);
  const subtitle = useSharedValue(UNKNOWN);
  const measure =
    (target: typeof container) =>
    ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      target.set({ width: layout.width, height: layout.height });

  /** 0 at rest, 1 from half the header's height on. */
  const progress = useDerivedValue(() => {
    // A height of 200 gives a range of 100: scrolled by 50 the progress is 0.5, and from 100 on it
    // stays 1. Before the first layout the range is 0, which is returned as it is, so nothing
    // moves yet.
    const range = container.get().height / 2;
    return range && interpolate(scrollY.get(), [0, range], [0, 1], Extrapolation.CLAMP);
  });
  const amountStyle = useAnimatedStyle(() => {
    // Scaling keeps the centre in place, so the shrunk width counts. In a container of 400, an
    // amount of 200 shrinks to 150 and starts at 125; the shift takes that edge to MARGIN.
    const left = MARGIN - (container.get().width - COMPACT * amount.get().width) / 2;
    return {
      transform: [{ translateX: progress.get() * left }, { scale: 1 - progress.get() * (1 - COMPACT) }],
    };
  });
  const subtitleStyle = useAnimatedStyle(() => {
    const left = MARGIN - (container.get().width - subtitle.get().width) / 2;
    // Negative, thus upwards, by the height that the amount loses: 10 for an amount 40 high.
    const up = (COMPACT - 1) * amount.get().height;
    return { transform: [{ translateX: progress.get() * left }, { translateY: progress.get() * up }] };
  });
  const bgOverlayStyle = useAnimatedStyle(() => ({ opacity: progress.get() }));

  return {
    setLayout: measure(container),
    setAmountLayout: measure(amount),
    setSubtitleLayout: measure(subtitle),
    amountStyle,
    subtitleStyle,
    bgOverlayStyle,
  };
}
