import { useId } from 'react';
import { View } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { BLACK_GRADIENT_0, BLACK_GRADIENT_1, BLACK_GRADIENT_2, BLACK_GRADIENT_3 } from '@/core/brand/theme';
import { useBottomSpace } from '@/ui/tab-bar/useBottomSpace';

/** The dark ground of a page that presents a service. The first child of its page, as it lies beneath the others. */
export function GradientBackround() {
  // Pages beneath this one may draw theirs, too.
  const id = useId();
  const bottomSpace = useBottomSpace();
  return (
    <View
      aria-hidden
      style={{
        position: 'absolute',
        top: 0,
        // What the page keeps free below its white sheet is white as well.
        bottom: Math.max(scaleUsingHeight(10), bottomSpace),
        left: 0,
        right: 0,
        pointerEvents: 'none',
      }}
    >
      <Svg width="100%" height="100%">
        <Defs>
          <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
            <Stop offset="0.00503" stopColor={BLACK_GRADIENT_0} />
            <Stop offset="0.4477" stopColor={BLACK_GRADIENT_1} />
            <Stop offset="0.6673" stopColor={BLACK_GRADIENT_2} />
            <Stop offset="0.8761" stopColor={BLACK_GRADIENT_3} />
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
    </View>
  );
}
