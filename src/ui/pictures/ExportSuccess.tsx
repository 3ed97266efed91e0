/*
 * Draws a document with a folded corner and a tick badge, with three strokes on its left that
 * suggest movement.
 */
import { Circle, Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/** A document that has arrived where it belongs. */
export function ExportSuccess(props: IconProps) {
  // The strokes differ in length but all end at x 28, 16 before the sheet's edge at 44. The
  // badge's white ring parts it from the sheet it overlaps.
  return (
    <IconSvg viewBoxWidth={158} viewBoxHeight={133} {...props}>
      <Path
        d="M44 16a8 8 0 0 1 8-8h38l26 26v76a8 8 0 0 1-8 8H52a8 8 0 0 1-8-8z"
        fill={THEME.primary[90]}
        stroke={THEME.info[800]}
        {...LINE}
      />
      <Path d="M90 8v18a8 8 0 0 0 8 8h18" stroke={THEME.info[800]} {...LINE} />
      <Path d="M60 52h40M60 68h40M60 84h18" stroke={THEME.primary.default} {...LINE} />
      <Circle cx="114" cy="102" r="24" fill={THEME.success.default} stroke={THEME.white} strokeWidth="4" />
      <Path d="M103 102l8 8 14-15" stroke={THEME.white} {...LINE} />
      <Path d="M14 44h14M8 62h20M14 80h14" stroke={THEME.info[200]} {...LINE} />
    </IconSvg>
  );
}
