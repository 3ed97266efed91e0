/*
 * Draws a sheet with a folded corner and a few lines of text, then a magnifying glass with a
 * question mark. The lens is filled white, so it hides the sheet's right edge where they overlap.
 */
import { Circle, Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/** Nothing was found among the papers. */
export function MissingInformations(props: IconProps) {
  // The fold starts at 80,12 and ends at 102,34, the two ends of the sheet's slanted corner.
  return (
    <IconSvg viewBoxWidth={158} viewBoxHeight={133} {...props}>
      <Path d="M34 12h46l22 22v87H34z" fill={THEME.primary[90]} stroke={THEME.info[800]} {...LINE} />
      <Path d="M80 12v22h22" stroke={THEME.info[800]} {...LINE} />
      <Path d="M49 52h20M49 70h14M49 88h16" stroke={THEME.primary.default} {...LINE} />
      <Path d="M117 100l18 20" stroke={THEME.info[800]} {...LINE} strokeWidth="9" />
      <Circle cx="99" cy="80" r="25" fill={THEME.white} stroke={THEME.info[800]} {...LINE} />
      <Path d="M91 73c1-10 16-9 16 0 0 6-8 6-8 12M99 93v.5" stroke={THEME.warning.default} {...LINE} />
    </IconSvg>
  );
}
