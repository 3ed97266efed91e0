/*
 * Draws a white tick on a green disc with a paler halo.
 */
import { Circle, Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/** All went well. */
export function Validated(props: IconProps) {
  // The larger circle must come first: with radii of 52 and 38, a ring 14 wide stays visible
  // around the disc.
  return (
    <IconSvg viewBoxWidth={158} viewBoxHeight={133} {...props}>
      <Circle cx="79" cy="68" r="52" fill={THEME.success[100]} />
      <Circle cx="79" cy="68" r="38" fill={THEME.success.default} />
      <Path d="M62 69l12 12 23-25" stroke={THEME.white} {...LINE} strokeWidth="8" />
      <Path d="M20 30l9 7M138 30l-9 7M14 76h9M135 76h9" stroke={THEME.primary.default} {...LINE} />
    </IconSvg>
  );
}
