/*
 * Draws a picture cut to a circle inside a faint ring, with one scaled size for both sides and
 * both radii.
 */
import type { ReactNode } from 'react';
import { Image, type ImageProps, View } from 'react-native';
import { colorWithOpacity } from '@/core/brand/colorWithOpacity';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';

type ImageInCircleProps = {
  /**
   * A `style` in here has no effect, as the component sets its own after the spread.
   */
  imageProps: ImageProps;
  width?: number;
  /** Without it no circle is seen. */
  innerCircleColor?: string;
  /** Lies over the picture and may stick out, like a badge. */
  children?: ReactNode;
};

export function ImageInCircle({
  imageProps,
  width = 80,
  innerCircleColor = THEME.white,
  children,
}: ImageInCircleProps) {
  const size = scaleUsingWidth(width);
  // The ring doesn't clip, so that children may stick out; the picture therefore needs a radius of
  // its own.
  return (
    <View
      style={{
        width: size,
        height: size,
        borderRadius: size / 2,
        borderWidth: 1,
        borderColor: colorWithOpacity(innerCircleColor, 0.2),
      }}
    >
      <Image {...imageProps} style={{ width: '100%', height: '100%', borderRadius: size / 2 }} />
      {children}
    </View>
  );
}
