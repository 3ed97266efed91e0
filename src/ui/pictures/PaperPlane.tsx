/*
 * Draws a paper plane from three filled triangles, with a dashed trail behind it.
 */
import { Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/** Something that leaves at once. */
export function PaperPlane(props: IconProps) {
  // The three triangles share the nose at 146,12. The last one covers part of the second, whose
  // corner at 86,84 falls on its lower edge, so keep the order.
  return (
    <IconSvg viewBoxWidth={158} viewBoxHeight={133} {...props}>
      <Path d="M10 118c22 6 42-2 48-20" stroke={THEME.primary.default} {...LINE} strokeDasharray="2 11" />
      <Path d="M146 12L34 56l30 16z" fill={THEME.white} stroke={THEME.info[800]} {...LINE} />
      <Path d="M146 12L64 72l4 32 18-20z" fill={THEME.primary[200]} stroke={THEME.info[800]} {...LINE} />
      <Path d="M146 12L76 78l38 24z" fill={THEME.primary[90]} stroke={THEME.info[800]} {...LINE} />
    </IconSvg>
  );
}
