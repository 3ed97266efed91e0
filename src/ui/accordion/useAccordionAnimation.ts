import { useState } from 'react';
import {
  Animated,
  Easing,
  type EasingFunction,
  type LayoutChangeEvent,
  Platform,
  type ViewStyle,
} from 'react-native';

/**
 * A phone gives what stands in a box no more height than the box has: in a closed one there would be nothing to measure,
 * and it would never open. This lets the content have its own height, and clips it all the same. A browser always does,
 * and would add scroll bars.
 */
const overflow: ViewStyle['overflow'] = Platform.OS === 'web' ? 'hidden' : 'scroll';

type AccordionOptions = {
  defaultOpened?: boolean;
  /** Counts until the content has been measured. */
  approximativeMaxHeight?: number;
  easing?: EasingFunction;
  /** In milliseconds. */
  duration?: number;
};

/**
 * Folds content away. Its box takes `maxHeight`, `opacity` and `overflow`. In the box stands one view, which takes
 * `onLayout`: it tells how far to open.
 */
export function useAccordionAnimation({
  defaultOpened = false,
  approximativeMaxHeight = 500,
  easing = Easing.ease,
  duration = 300,
}: AccordionOptions) {
  const [animatedValue] = useState(() => new Animated.Value(defaultOpened ? 1 : 0));
  const [contentHeight, setContentHeight] = useState<number>();
  const moveTo = (toValue: number) => (onDone?: Animated.EndCallback) =>
    Animated.timing(animatedValue, { toValue, duration, easing, useNativeDriver: false }).start(onDone);
  return {
    openAccordion: moveTo(1),
    closeAccordion: moveTo(0),
    maxHeight: animatedValue.interpolate({
      inputRange: [0, 1],
      outputRange: [0, contentHeight ?? approximativeMaxHeight],
    }),
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setContentHeight(nativeEvent.layout.height),
    opacity: animatedValue,
    overflow,
    animatedValue,
  };
}
