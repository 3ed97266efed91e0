/*
 * Draws the header part of the page and holds it still once the scroll reaches its stop. It also
 * reports the height of the header, from which the container works out both stops.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useNewBottomSheetContext } from './NewBottomSheetContext';

type NewBottomSheetTopProps = {
  /** The header. */
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Of the box around the header itself. */
  innerStyle?: StyleProp<ViewStyle>;
};

export function NewBottomSheetTop({ children, style, innerStyle }: NewBottomSheetTopProps) {
  const { scrollY, stops, topContainerHeight, onInnerHeaderLayout } = useNewBottomSheetContext();
  const stop = stops.header;
  // With a stop of 54 and a scroll of 80 it moves down by 26, which cancels the surplus. The stop
  // is a dependency because it changes once the header is measured.
  const animatedStyle = useAnimatedStyle(
    () => ({ transform: [{ translateY: Math.max(0, scrollY.get() - stop) }] }),
    [stop],
  );
  // The height is measured on the inner box: the one around it is at least topContainerHeight high
  // and would hide the header's own height.
  return (
    <Animated.View style={[{ flexGrow: 1 }, style, animatedStyle]}>
      <View style={{ minHeight: topContainerHeight, alignItems: 'center', justifyContent: 'center' }}>
        {/* In a browser a long line would widen it beyond the window. */}
        <View style={[{ maxWidth: '100%' }, innerStyle]} onLayout={onInnerHeaderLayout}>
          {children}
        </View>
      </View>
    </Animated.View>
  );
}
