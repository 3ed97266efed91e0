import type { ReactNode } from 'react';
import { Animated, type ColorValue, StyleSheet } from 'react-native';
import Svg, { type SvgProps } from 'react-native-svg';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';

export type IconProps = Omit<SvgProps, 'color' | 'children'> & {
  /** Drawn width in design units; without it, or with 0, the icon is as wide as its viewBox. */
  size?: number;
  color?: ColorValue | Animated.AnimatedInterpolation<string | number>;
  /** Lets `color` be an animated value. */
  animatable?: boolean;
};

type IconSvgProps = IconProps & {
  viewBoxWidth?: number;
  viewBoxHeight?: number;
  children?: ReactNode;
};

/** `Animated` adds `collapsable`, which an svg element of the browser does not know. */
function SvgRoot({ collapsable, ...props }: SvgProps & { collapsable?: boolean }) {
  return <Svg {...props} />;
}

const AnimatedSvg = Animated.createAnimatedComponent(SvgRoot);

/** The root of every icon. It and the icons use no hooks, since some callers call them as plain functions. */
export function IconSvg({
  size,
  color = THEME.info[600],
  animatable = false,
  viewBoxWidth = 24,
  viewBoxHeight = 24,
  style,
  ...svgProps
}: IconSvgProps) {
  const width = size || viewBoxWidth;
  const rootProps = {
    width: scaleUsingWidth(width),
    // The height follows the width's factor too, so that the drawing keeps its proportions on every screen.
    height: scaleUsingWidth((width * viewBoxHeight) / viewBoxWidth),
    viewBox: `0 0 ${viewBoxWidth} ${viewBoxHeight}`,
    fill: 'none',
    // A browser would squeeze it beside a long text.
    style: StyleSheet.flatten([{ flexShrink: 0 }, style]),
    ...svgProps,
  };
  return animatable ? (
    <AnimatedSvg color={color} {...rootProps} />
  ) : (
    <Svg color={color as ColorValue} {...rootProps} />
  );
}
