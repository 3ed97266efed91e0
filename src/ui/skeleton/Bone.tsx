import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { THEME } from '@/core/brand/theme';

const GLOW = { from: { backgroundColor: THEME.info[100] }, to: { backgroundColor: THEME.info[90] } };

type BoneProps = {
  width: DimensionValue;
  height: number;
  radius?: number;
  /** For the space around it. */
  style?: StyleProp<ViewStyle>;
};

/** A softly glowing shape where content will appear. */
export function Bone({ width, height, radius = 8, style }: BoneProps) {
  return (
    <Animated.View
      style={[
        {
          width,
          height,
          borderRadius: radius,
          animationName: GLOW,
          animationDuration: '1s',
          animationTimingFunction: 'ease-in-out',
          animationIterationCount: 'infinite',
          animationDirection: 'alternate',
        },
        style,
      ]}
    />
  );
}
