/*
 * Turns its children with a declarative Reanimated animation, which runs as long as the box is
 * mounted.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

/**
 * The two ends look the same, so the jump back to the start of a turn can't be seen.
 */
const TURN = { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } };

type SpinProps = { children: ReactNode; style?: StyleProp<ViewStyle> };

/** Turns its content without end, once a second. */
export function Spin({ children, style }: SpinProps) {
  // The animation follows `style`, so a caller can place the box but not alter the turn.
  return (
    <Animated.View
      style={[
        style,
        {
          animationName: TURN,
          animationDuration: '1s',
          animationTimingFunction: 'linear',
          animationIterationCount: 'infinite',
        },
      ]}
    >
      {children}
    </Animated.View>
  );
}
