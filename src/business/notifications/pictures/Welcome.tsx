/*
 * Draws a head and shoulders in a circle, with the ticked `Mark` in the corner. Each filled shape
 * covers what was drawn before it, so the order counts.
 */
import { Circle, Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';
import { Mark } from './Mark';

/** A new profile. */
export function Welcome(props: IconProps) {
  return (
    <IconSvg viewBoxWidth={70} viewBoxHeight={70} {...props}>
      <Circle cx="33" cy="35" r="27" fill={THEME.primary[100]} {...LINE} />
      <Circle cx="33" cy="28" r="9" fill={THEME.white} {...LINE} />
      <Path d="M16 54c2-10 9-14 17-14s15 4 17 14" fill={THEME.white} {...LINE} />
      <Mark kind="done" />
    </IconSvg>
  );
}
