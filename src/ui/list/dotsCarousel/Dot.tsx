import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { THEME } from '@/core/brand/theme';

const DOT_SIZE = 8;
const DOT_SPACING = 8;
/** The room that each dot takes on the line. */
const SLOT = DOT_SIZE + DOT_SPACING;

const LOOK = { width: DOT_SIZE, height: DOT_SIZE, borderRadius: DOT_SIZE / 2 };

type ActiveDotProps = { animValue: SharedValue<number> };

/** Glides with the carousel, also past its ends. */
export function ActiveDot({ animValue }: ActiveDotProps) {
  const animatedStyle = useAnimatedStyle(() => ({ transform: [{ translateX: SLOT * animValue.get() }] }));
  return (
    <Animated.View
      style={[LOOK, { position: 'absolute', left: 0, backgroundColor: THEME.primary.default }, animatedStyle]}
    />
  );
}

type Props = ActiveDotProps & { index: number };

/** Stands one slot further until the active dot has passed it. */
export function Dot({ animValue, index }: Props) {
  const animatedStyle = useAnimatedStyle(() => {
    const passed = Math.min(Math.max(animValue.get() - index, 0), 1);
    return { transform: [{ translateX: SLOT * (1 - passed) }] };
  });
  return (
    <Animated.View
      style={[LOOK, { marginRight: DOT_SPACING, backgroundColor: THEME.info[100] }, animatedStyle]}
    />
  );
}
