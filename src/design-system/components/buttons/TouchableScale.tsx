/*
 * Wraps a `Pressable` whose press events drive a scale animation: the hook owns the animated
 * value, and the two handlers here run the caller's own handler first, then start the move.
 */
import type { ReactNode } from 'react';
import {
  Animated,
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useButtonScaleAnimation } from './useButtonScaleAnimation';

/**
 * Made once for the module: created inside the component, it would be a new type at each render
 * and mount the box afresh.
 */
const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

export type TouchableScaleProps = Omit<PressableProps, 'children' | 'style'> & {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** A pressable box that shrinks a little under the finger. */
export function TouchableScale({ style, onPressIn, onPressOut, ...pressableProps }: TouchableScaleProps) {
  const { animatedStyle, animIn, animOut } = useButtonScaleAnimation();
  // The caller's style comes last, so a `transform` in it would replace the scale.
  return (
    <AnimatedPressable
      role="button"
      {...pressableProps}
      style={[animatedStyle, style]}
      onPressIn={(event: GestureResponderEvent) => {
        onPressIn?.(event);
        animIn();
      }}
      onPressOut={(event: GestureResponderEvent) => {
        onPressOut?.(event);
        animOut();
      }}
    />
  );
}
