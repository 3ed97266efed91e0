/*
 * Draws a magnifying glass with a sad face in its lens, standing above a ground line, with three
 * short strokes in the danger colour at the upper right.
 */
import { Circle, Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/** Looked for, and not found. */
export function MagnifyingGlass(props: IconProps) {
  // The handle starts at 98,82, about 39 from the lens's centre and so right on its rim; the lens
  // is painted later and covers the inner part of that end.
  return (
    <IconSvg viewBoxWidth={158} viewBoxHeight={133} {...props}>
      <Path d="M30 120h98" stroke={THEME.info[200]} {...LINE} />
      <Path d="M98 82l26 27" stroke={THEME.info[800]} {...LINE} strokeWidth="13" />
      <Circle cx="71" cy="54" r="39" fill={THEME.primary[90]} stroke={THEME.info[800]} {...LINE} />
      <Path d="M49 51a24 24 0 0 1 14-18" stroke={THEME.white} {...LINE} strokeWidth="6" />
      <Path d="M60 57v.5M83 57v.5" stroke={THEME.info[800]} {...LINE} strokeWidth="7" />
      <Path d="M64 74c4-4 11-4 15 0" stroke={THEME.info[800]} {...LINE} strokeWidth="4" />
      <Path d="M119 30l12-7M123 46h14M109 17l5-11" stroke={THEME.danger.default} {...LINE} />
    </IconSvg>
  );
}
