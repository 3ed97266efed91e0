/*
 * Draws the white sheet and docks it once the page has scrolled far enough. The scroll position
 * and the stop come from the context. Past the stop the frame moves down by the surplus and its
 * content up by as much, so the frame stands still while the content scrolls on inside it.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useNewBottomSheetContext } from './NewBottomSheetContext';

type NewBottomSheetBottomProps = {
  children: ReactNode;
  /** Of the box around the content, which scrolls on inside the docked sheet. */
  style?: StyleProp<ViewStyle>;
};

export function NewBottomSheetBottom({ children, style }: NewBottomSheetBottomProps) {
  const { scrollY, stops } = useNewBottomSheetContext();
  const stop = stops.sheet;
  // With a stop of 124 and a scroll of 150 the frame moves down by 26 and stays put on the screen;
  // up to 124 it moves by 0 and rises with the page.
  const frameStyle = useAnimatedStyle(
    () => ({ transform: [{ translateY: Math.max(0, scrollY.get() - stop) }] }),
    [stop],
  );
  // Undoes the shift of the frame, by -26 in the same example. Without it the content would stand
  // still too, and its end could not be reached.
  const contentStyle = useAnimatedStyle(
    () => ({ transform: [{ translateY: -Math.max(0, scrollY.get() - stop) }] }),
    [stop],
  );
  return (
    <Animated.View
      style={[
        {
          padding: scaleUsingWidth(16),
          paddingBottom: 0,
          borderTopLeftRadius: 24,
          borderTopRightRadius: 24,
          overflow: 'hidden',
          backgroundColor: THEME.white,
        },
        frameStyle,
      ]}
    >
      <Animated.View style={[contentStyle, style]}>{children}</Animated.View>
    </Animated.View>
  );
}
