/*
 * Draws one fixed path, stretched to a width and height chosen from the props. An explicit `width`
 * or `height` wins over `size`, and the drawing's own 19 by 11 serves when neither is given.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';

/**
 * The path is drawn in these units: they also make the view box.
 */
const WIDTH = 19;
const HEIGHT = 11;
export const BRUSH_RATIO = HEIGHT / WIDTH;

export type BrushProps = Omit<SvgProps, 'width' | 'height' | 'color'> & {
  color?: string;
  /** In design units, or a text such as a percentage. */
  width?: number | string;
  height?: number;
  /**
   * A width from which the height follows: 38 gives 22, before scaling.
   */
  size?: number;
};

/** A painted stroke, stretched to the box it is given. */
export function Brush({
  color = THEME.primary.default,
  width,
  height,
  size,
  opacity = 0.65,
  ...svgProps
}: BrushProps) {
  // A zero counts as left out because of `||`. Both sides scale by the width of the screen, which
  // keeps the proportions.
  return (
    <Svg
      width={typeof width === 'string' ? width : scaleUsingWidth(width || size || WIDTH)}
      height={scaleUsingWidth(height || (size ? size * BRUSH_RATIO : HEIGHT))}
      viewBox={`0 0 ${WIDTH} ${HEIGHT}`}
      preserveAspectRatio="none"
      {...svgProps}
    >
      <Path
        d="M2.2 1.3C6.5.7 11.2.3 16.1.2c1.6 0 2.5.6 2.5 1.5 0 .8-.5 1.3-.4 2.1.1.7.6 1.2.6 2 0 1-.5 1.4-.5 2.2 0 1.3-1 2-2.7 2.2-4.4.4-8.8.6-12.9.6-1.6 0-2.3-.6-2.3-1.5 0-.8.3-1.2.2-2C.5 6.6.2 6.1.2 5.3c0-.9.5-1.3.4-2.1C.5 2 1 1.5 2.2 1.3Z"
        fill={color}
        opacity={opacity}
      />
    </Svg>
  );
}
