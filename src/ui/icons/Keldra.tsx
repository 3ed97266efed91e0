/*
 * Draws a bar and four slanted pieces in three shades of one palette. Each path sets its own fill,
 * so a colour in the props does not change them.
 */
import { Path } from 'react-native-svg';
import { PALETTES } from '@/core/brand/palettes';
import { type IconProps, IconSvg } from './IconSvg';

const COLORS = PALETTES.keldra.primary;

/** The group's mark keeps its own colours in every edition. */
export function Keldra(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Path d="M0 4h4v16.8H0z" fill={COLORS[700]} />
      <Path d="M10.5 4H16l-5.5 8H5z" fill={COLORS[500]} />
      <Path d="M5 12.8h5.5l5.5 8h-5.5z" fill={COLORS[400]} />
      <Path d="M18.5 4H24l-5.5 8H13z" fill={COLORS[400]} />
      <Path d="M13 12.8h5.5l5.5 8h-5.5z" fill={COLORS[500]} />
    </IconSvg>
  );
}
