/*
 * Draws the single block that the placeholders are built from, with its colours and movement read
 * from the nearest look context rather than from props.
 */
import { useContext } from 'react';
import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { THEME } from '@/core/brand/theme';
import { SkeletonLookContext } from './SkeletonLook';

type BoneProps = {
  width: DimensionValue;
  height: number;
  radius?: number;
  /** For the space around it. */
  style?: StyleProp<ViewStyle>;
};

/** A softly glowing shape where content will appear. */
export function Bone({ width, height, radius = 8, style }: BoneProps) {
  // Defaults belong here because withLook passes on undefined for what a screen leaves out, and
  // destructuring replaces just that. With 'alternate' the colour takes one second there and one
  // back; 'normal' would jump back each second.
  const {
    isLoading = true,
    boneColor = THEME.info[100],
    highlightColor = THEME.info[90],
    animationType = 'pulse',
    animationDirection = 'alternate',
  } = useContext(SkeletonLookContext);
  // Comes after the hook, which has to run on each render.
  if (!isLoading) return null;
  return (
    <Animated.View
      style={[
        {
          width,
          height,
          borderRadius: radius,
          backgroundColor: boneColor,
        },
        animationType === 'pulse' && {
          animationName: { from: { backgroundColor: boneColor }, to: { backgroundColor: highlightColor } },
          animationDuration: '1s',
          animationTimingFunction: 'ease-in-out',
          animationIterationCount: 'infinite',
          animationDirection,
        },
        style,
      ]}
    />
  );
}
