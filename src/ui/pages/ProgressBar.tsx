/*
 * Draws a progress track and a fill that is scaled, not resized, to the given fraction, and
 * announces the same value to screen readers as a percentage.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { scale } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';

export type ProgressBarProps = {
  /** From 0 to 1. */
  percent: number;
  /** What progresses, for screen readers. */
  label?: string;
  backgroundColor?: string;
  color?: string;
  /**
   * Comes after the track's own settings and so wins over them, such as its height or `alignSelf`.
   */
  style?: StyleProp<ViewStyle>;
};

/** A thin bar whose coloured part slides to a fraction of it. */
export function ProgressBar({
  percent,
  label,
  backgroundColor = THEME.info[100],
  color = THEME.primary.default,
  style,
}: ProgressBarProps) {
  // For 0.25 screen readers get 25 of 100, and the fill, as wide as the track, shrinks to a
  // quarter from its left edge. The transition then animates each change.
  return (
    <View
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(percent * 100)}
      style={[
        {
          alignSelf: 'stretch',
          height: scale.height > 1 ? 8 : 4,
          borderRadius: 3,
          overflow: 'hidden',
          backgroundColor,
        },
        style,
      ]}
    >
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          {
            backgroundColor: color,
            transformOrigin: 'left',
            transform: [{ scaleX: percent }],
            transitionProperty: 'transform',
            transitionDuration: 400,
            transitionTimingFunction: 'ease-in-out',
          },
        ]}
      />
    </View>
  );
}
