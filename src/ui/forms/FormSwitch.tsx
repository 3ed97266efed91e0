import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Pressable, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { cubicBezier } from 'react-native-reanimated';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useIsHeld } from '@/core/navigation/pageHold';
import { HIT_SLOP } from '@/design-system/components/buttons/Icon';

const { primary, info, white, transparent } = THEME;

const TRANSITION = {
  transitionDuration: 300,
  transitionTimingFunction: cubicBezier(0.455, 0.03, 0.515, 0.955),
} as const;

const TRACK: ViewStyle = {
  width: scaleUsingWidth(45),
  height: scaleUsingWidth(25),
  borderRadius: 43,
  overflow: 'hidden',
};
/** The thumb is a ring when the switch is on and an upright bar when it's off. */
const RING: ViewStyle = {
  top: scaleUsingWidth(4.5),
  left: 0,
  width: scaleUsingWidth(16),
  height: scaleUsingWidth(16),
};
const BAR: ViewStyle = {
  top: scaleUsingWidth(8.5),
  left: scaleUsingWidth(8),
  width: scaleUsingWidth(4),
  height: scaleUsingWidth(8),
};

type FormSwitchProps = {
  /** Its name for screen readers, unless it stands in a control that has one. */
  label?: string;
  value?: boolean;
  /**
   * Told every new state, also one that came through `value`. Save what it reports, and ignore what you hold already:
   * who saves the opposite of his own state flips the switch without end.
   */
  onValueChange?: (value: boolean) => void;
  disabled?: boolean;
  /** For a control that takes the press itself: the switch only shows `value`, never greyed out. */
  preventSwitchTouch?: boolean;
};

export function FormSwitch({
  label,
  value = false,
  onValueChange,
  disabled = false,
  preventSwitchTouch = false,
}: FormSwitchProps) {
  const isHeld = useIsHeld();
  const [on, setOn] = useState(value);
  useEffect(() => setOn(value), [value]);

  const reported = useRef(on);
  const report = useEffectEvent(() => onValueChange?.(on));
  useEffect(() => {
    if (reported.current === on) return;
    reported.current = on;
    report();
  }, [on]);

  const isGrey = disabled && !preventSwitchTouch;
  const trackColor = on ? primary[500] : primary[200];
  return (
    <Pressable
      role="switch"
      aria-label={label}
      aria-checked={on}
      hitSlop={HIT_SLOP}
      disabled={disabled || preventSwitchTouch || isHeld}
      onPress={() => setOn(!on)}
    >
      <Animated.View
        style={[
          TRACK,
          {
            backgroundColor: isGrey ? info[200] : trackColor,
            transitionProperty: 'backgroundColor',
            ...TRANSITION,
          },
        ]}
      >
        <Animated.View
          style={[
            { position: 'absolute' },
            on ? RING : BAR,
            {
              transform: [{ translateX: on ? scaleUsingWidth(25) : 0 }],
              transitionProperty: 'transform',
              ...TRANSITION,
            },
          ]}
        >
          <Animated.View
            style={[
              StyleSheet.absoluteFill,
              {
                borderRadius: 43,
                borderWidth: isGrey ? 4 : scaleUsingWidth(3),
                borderColor: isGrey ? info[100] : white,
                backgroundColor: isGrey ? info[200] : transparent,
                opacity: on ? 1 : 0,
                transitionProperty: 'opacity',
                ...TRANSITION,
              },
            ]}
          />
          <Animated.View
            style={[
              StyleSheet.absoluteFill,
              {
                borderRadius: 5,
                backgroundColor: isGrey ? info[100] : white,
                opacity: on ? 0 : 1,
                transitionProperty: 'opacity',
                ...TRANSITION,
              },
            ]}
          />
        </Animated.View>
      </Animated.View>
    </Pressable>
  );
}
