/*
 * Draws two overlapping sheets and a magnifying glass with a tick in its lens.
 */
import { Circle, Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/** Papers are being read. */
export function DocumentsGlass(props: IconProps) {
  // Painted from back to front: the lens comes after its handle, whose upper end at 117, 102 lies
  // on the rim, and its white fill hides the sheets behind the tick.
  return (
    <IconSvg viewBoxWidth={158} viewBoxHeight={133} {...props}>
      <Path d="M50 10h66v88H50z" fill={THEME.white} stroke={THEME.info[800]} {...LINE} />
      <Path d="M28 26h66v96H28z" fill={THEME.primary[90]} stroke={THEME.info[800]} {...LINE} />
      <Path d="M42 46h38M42 62h24M42 78h16M42 94h18" stroke={THEME.primary.default} {...LINE} />
      <Path d="M117 102l20 20" stroke={THEME.info[800]} {...LINE} strokeWidth="9" />
      <Circle cx="99" cy="83" r="25" fill={THEME.white} stroke={THEME.info[800]} {...LINE} />
      <Path d="M88 84l8 8 15-17" stroke={THEME.success.default} {...LINE} strokeWidth="6" />
    </IconSvg>
  );
}
