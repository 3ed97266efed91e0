import { useLayoutEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { THEME } from '@/core/brand/theme';

export const TABS_BORDER_HEIGHT = 2;

type TabsIndicatorProps = {
  /** Of all labels, in their order. */
  places: { x: number; width: number }[];
  activeIndex: number;
  activeId: string;
};

/** The line under the active label. On its way to another it takes the place and width of those between. */
export function TabsIndicator({ places, activeIndex, activeId }: TabsIndicatorProps) {
  const [position] = useState(() => new Animated.Value(activeIndex));
  const shownId = useRef(activeId);
  useLayoutEffect(() => {
    if (shownId.current === activeId) {
      // The same label has another number: a tab before it has come or gone.
      position.setValue(activeIndex);
    } else {
      Animated.timing(position, { toValue: activeIndex, duration: 300, useNativeDriver: false }).start();
    }
    shownId.current = activeId;
  }, [activeId, activeIndex, position]);

  // The platform wants two points at least, also for a single tab.
  const points = [...places, places[places.length - 1]];
  const follow = (values: number[]) =>
    position.interpolate({
      inputRange: points.map((_, index) => index),
      outputRange: values,
      extrapolate: 'clamp',
    });
  return (
    <Animated.View
      testID="tabs-indicator"
      style={{
        position: 'absolute',
        bottom: 0,
        left: follow(points.map(({ x }) => x)),
        width: follow(points.map(({ width }) => width)),
        height: TABS_BORDER_HEIGHT,
        backgroundColor: THEME.primary.default,
      }}
    />
  );
}
