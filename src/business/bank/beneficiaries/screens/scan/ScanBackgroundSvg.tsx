/*
 * Measures itself, then draws a half-dark layer with a rounded, outlined opening. Touches pass
 * through it to what lies beneath.
 */
import { useState } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';

/** Where the clear window lies, from the edges of the screen. */
export const SCAN_WINDOW = { side: 24, top: 180, bottom: 122, radius: 8 };

/** Dims all but the window in which the IBAN is to be held. */
export function ScanBackgroundSvg() {
  const [{ width, height }, setLayout] = useState<Pick<LayoutRectangle, 'width' | 'height'>>({
    width: 0,
    height: 0,
  });
  const { side, top, bottom, radius: r } = SCAN_WINDOW;
  // A screen of 390 by 844 gives a window of 342 by 542. Until the first layout the size is 0, and
  // the clamp keeps it from going negative.
  const inner = { width: Math.max(width - 2 * side, 0), height: Math.max(height - top - bottom, 0) };
  // Runs clockwise from the end of the top left corner, at 32,180 with the values above. The outer
  // rectangle runs clockwise too, so it takes the evenodd rule to leave this part unfilled.
  const hole = `M${side + r} ${top}h${inner.width - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${inner.height - 2 * r}a${r} ${r} 0 0 1-${r} ${r}H${side + r}a${r} ${r} 0 0 1-${r}-${r}V${top + r}a${r} ${r} 0 0 1 ${r}-${r}Z`;
  return (
    <View
      style={[StyleSheet.absoluteFill, { pointerEvents: 'none' }]}
      onLayout={({ nativeEvent }) => setLayout(nativeEvent.layout)}
    >
      {width > 0 && (
        <Svg width={width} height={height}>
          <Path
            d={`M0 0H${width}V${height}H0Z${hole}`}
            fill={THEME.black}
            fillOpacity={0.4}
            fillRule="evenodd"
          />
          <Rect x={side} y={top} {...inner} rx={r} fill="none" stroke={THEME.primary[500]} strokeWidth={2} />
        </Svg>
      )}
    </View>
  );
}
