/*
 * Draws a clipboard with three rows, two ticked and one with an empty box, and a pencil across its
 * lower right corner.
 */
import { Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/** A list on a board, all but done. */
export function Checklist(props: IconProps) {
  // The rows lie 33 apart: their lines are at y 62, 95 and 128, and the empty box, 14 high from
  // 121, is centred on the last. The pencil comes after the board to lie on top, and the stroke
  // from 180, 103 to 194, 115 joins its two long edges.
  return (
    <IconSvg viewBoxWidth={240} viewBoxHeight={180} {...props}>
      <Rect x="18" y="52" width="204" height="92" rx="46" fill={THEME.primary[90]} />
      <Rect
        x="66"
        y="24"
        width="104"
        height="144"
        rx="12"
        fill={THEME.white}
        stroke={THEME.info[800]}
        {...LINE}
      />
      <Rect
        x="95"
        y="12"
        width="46"
        height="24"
        rx="9"
        fill={THEME.primary.default}
        stroke={THEME.info[800]}
        {...LINE}
      />
      <Path d="M82 61l6 7 12-13M82 94l6 7 12-13" stroke={THEME.success.default} {...LINE} />
      <Path d="M115 62h38M115 95h38M115 128h26" stroke={THEME.info[300]} {...LINE} />
      <Path d="M84 121h14v14H84z" stroke={THEME.info[300]} {...LINE} />
      <Path
        d="M146 142l44-50 14 12-44 50-18 6z"
        fill={THEME.warning[300]}
        stroke={THEME.info[800]}
        {...LINE}
      />
      <Path d="M180 103l14 12" stroke={THEME.info[800]} {...LINE} />
      <Path d="M34 34l10 7M48 18l6 11M206 40l-9 8" stroke={THEME.primary.default} {...LINE} />
    </IconSvg>
  );
}
