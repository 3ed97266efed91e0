import { useCallback, useEffect, useRef, useState } from 'react';
import { Animated, Easing, type LayoutChangeEvent, Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { AlertState } from '@/core/alerts/alertSlice';

const SLIDE_DURATION = 400;
const SHOWN_FOR = 5000;
const easing = Easing.elastic(1.5);

/**
 * Slides the banner in from above the screen for each new text, and after five seconds out again. `onClose` runs once
 * it is out of sight, unless another alert has come meanwhile.
 */
export function useBannerSlide(alert: AlertState, onClose: () => void) {
  const { top } = useSafeAreaInsets();
  const [offset] = useState(() => new Animated.Value(0));
  const [isMeasured, setIsMeasured] = useState(false);
  const [leaving, setLeaving] = useState<AlertState>();
  const isLeaving = leaving === alert;
  const latest = useRef({ alert, onClose, hidden: 0 });
  useEffect(() => {
    Object.assign(latest.current, { alert, onClose });
  });

  const measure = useCallback(
    ({ nativeEvent }: LayoutChangeEvent) => {
      latest.current.hidden = -(nativeEvent.layout.height + top);
      setIsMeasured(true);
    },
    [top],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: each new text starts the banner anew
  useEffect(() => {
    if (!isMeasured) return;
    const slide = (toValue: number, onEnd?: Animated.EndCallback) =>
      Animated.timing(offset, {
        toValue,
        duration: SLIDE_DURATION,
        easing,
        useNativeDriver: Platform.OS !== 'web',
      }).start(onEnd);

    if (isLeaving) {
      slide(latest.current.hidden, ({ finished }) => finished && latest.current.onClose());
      return;
    }
    offset.setValue(latest.current.hidden);
    slide(0);
    const timer = setTimeout(() => setLeaving(latest.current.alert), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [alert.title, alert.message, isMeasured, isLeaving, offset]);

  return {
    measure,
    close: () => setLeaving(alert),
    // Its place is known only once it has been laid out.
    style: { opacity: isMeasured ? 1 : 0, transform: [{ translateY: offset }] },
  };
}
