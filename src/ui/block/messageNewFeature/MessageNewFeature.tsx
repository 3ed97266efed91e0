/*
 * Wraps an element in a tooltip that shows once and hides by itself. A mount or a focus, depending
 * on triggerMode, asks the tutorial storage whether the key was seen; if not, the message is shown
 * and the key recorded. A timer as long as the animation then takes the message away.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { cubicBezier } from 'react-native-reanimated';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { logException } from '@/core/errors/logging';
import { type TutorialKey, TutorialsStorage } from '@/core/storage/TutorialsStorage';
import { MessageTooltip, type MessageTooltipProps } from '@/ui/tooltip/MessageTooltip';

const MOVE = 800;
/**
 * Both slides are counted in: of 5800 ms in all, the message stands still for 4200.
 */
const DURATION = 5000 + MOVE;

/** Slides away from the element, stays, and slides back. */
function getAnimation(placement: MessageTooltipProps['placement']) {
  const away = { opacity: 0, transform: [{ translateY: scaleUsingHeight(placement === 'top' ? 16 : -16) }] };
  const shown = { opacity: 1, transform: [{ translateY: 0 }] };
  // The percentages turn milliseconds into keyframes: 800 of 5800 is about 13.8 %, so the message
  // is fully shown from 13.8 % to 86.2 %.
  return {
    animationName: {
      from: away,
      [`${(100 * MOVE) / DURATION}%`]: shown,
      [`${100 - (100 * MOVE) / DURATION}%`]: shown,
      to: away,
    },
    animationDuration: DURATION,
    // Overshoots a little at both ends.
    animationTimingFunction: cubicBezier(0.68, -0.3, 0.32, 1.3),
    animationFillMode: 'both',
  } as const;
}

const ANIMATIONS = { top: getAnimation('top'), bottom: getAnimation('bottom') };

type MessageNewFeatureProps = Omit<MessageTooltipProps, 'isVisible' | 'animation'> & {
  storageKey: TutorialKey;
  /** Whether the message is due when the element appears, or when its screen comes to the front. */
  triggerMode?: 'mount' | 'focus';
};

/** Points at a new feature for some seconds, once on each installation. */
export function MessageNewFeature({
  storageKey,
  triggerMode = 'mount',
  ...tooltipProps
}: MessageNewFeatureProps) {
  const [isVisible, setIsVisible] = useState(false);

  const showOnce = useCallback(async () => {
    try {
      // A failed read goes to the catch, so the message stays hidden rather than risk showing a
      // second time.
      if (await TutorialsStorage.hasSeen(storageKey)) return;
      // Comes before the write on purpose of order: if recording fails, the error is logged and
      // the message still shows, but it may then come back later.
      setIsVisible(true);
      await TutorialsStorage.setHasSeen(storageKey);
    } catch (error) {
      logException(error);
    }
  }, [storageKey]);
  useEffect(() => {
    if (triggerMode === 'mount') showOnce();
  }, [triggerMode, showOnce]);
  // The callback has to be memoised, or the effect would run again after each render. Both hooks
  // are called in either mode, since hooks can't be conditional, and the check inside lets just
  // one of them act.
  useFocusEffect(
    useCallback(() => {
      if (triggerMode === 'focus') showOnce();
    }, [triggerMode, showOnce]),
  );

  useEffect(() => {
    if (!isVisible) return;
    const timer = setTimeout(() => setIsVisible(false), DURATION);
    // Stops the timer when the component goes away before the message does.
    return () => clearTimeout(timer);
  }, [isVisible]);

  return (
    <MessageTooltip {...tooltipProps} isVisible={isVisible} animation={ANIMATIONS[tooltipProps.placement]} />
  );
}
