/*
 * Draws a large coin with a percent sign on its face, over the same pale band and box size that
 * the picture of incoming money uses. Short strokes around it serve as decoration.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from '@/ui/pictures/line';

/** A part of each coin is tax. */
export function PercentCoin(props: IconProps) {
  // Both discs are centred on 120, 90, the middle of the box; radii of 66 and 50 leave a ring of
  // 16. The white face must follow the outer disc and precede the percent sign, or it would cover
  // it.
  return (
    <IconSvg viewBoxWidth={240} viewBoxHeight={180} {...props}>
      <Rect x="18" y="52" width="204" height="92" rx="46" fill={THEME.primary[90]} />
      <Circle cx="120" cy="90" r="66" fill={THEME.warning[100]} stroke={THEME.info[800]} {...LINE} />
      <Circle cx="120" cy="90" r="50" fill={THEME.white} stroke={THEME.warning.default} {...LINE} />
      <Path d="M139 68l-38 44" stroke={THEME.primary.default} {...LINE} strokeWidth="7" />
      <Circle cx="104" cy="75" r="9" stroke={THEME.primary.default} {...LINE} strokeWidth="7" />
      <Circle cx="136" cy="105" r="9" stroke={THEME.primary.default} {...LINE} strokeWidth="7" />
      <Path d="M196 130h24M200 142h24M194 154h24" stroke={THEME.warning.default} {...LINE} strokeWidth="8" />
      <Path d="M34 38l10 8M50 20l6 11M206 38l-10 8" stroke={THEME.primary.default} {...LINE} />
    </IconSvg>
  );
}
