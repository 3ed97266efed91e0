import { useMemo, useRef, useState } from 'react';
import { Animated, Platform } from 'react-native';

const DURATION = 300;

/**
 * Shrinks a box a little while it is pressed. Even a short tap plays the whole press before the release.
 * The platform can't run an animation of colours: who drives some from `progress` passes false.
 */
export function useButtonScaleAnimation(useNativeDriver = true) {
  const [progress] = useState(() => new Animated.Value(0));
  const press = useRef({ isRunning: false, isReleased: true }).current;

  return useMemo(() => {
    const moveTo = (toValue: number, onEnd?: Animated.EndCallback) =>
      Animated.timing(progress, {
        toValue,
        duration: DURATION,
        // The browser has no such driver, and says so in its console.
        useNativeDriver: useNativeDriver && Platform.OS !== 'web',
      }).start(onEnd);

    const animIn = () => {
      press.isRunning = true;
      press.isReleased = false;
      moveTo(1, ({ finished }) => {
        if (!finished) return;
        press.isRunning = false;
        if (press.isReleased) moveTo(0);
      });
    };
    const animOut = () => {
      if (press.isReleased) return;
      press.isReleased = true;
      if (!press.isRunning) moveTo(0);
    };
    const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [1, 0.99] });
    return { animatedStyle: { transform: [{ scale }] }, animIn, animOut, progress };
  }, [progress, press, useNativeDriver]);
}
