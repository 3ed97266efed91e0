/*
 * Draws a magnifier over a pale band, with a small unhappy face inside the lens.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from '@/ui/pictures/line';

/** A search that found nothing. */
export function Magnifier(props: IconProps) {
  // The handle comes before the lens because its start at 95,82 lies inside the circle of radius
  // 38 and must be covered. The eyes are strokes a tenth of a unit long, so their size comes from
  // strokeWidth 7.
  return (
    <IconSvg viewBoxWidth={158} viewBoxHeight={133} {...props}>
      <Rect x="8" y="40" width="142" height="66" rx="33" fill={THEME.primary[90]} />
      <Path d="M95 82l31 33" stroke={THEME.info[800]} {...LINE} strokeWidth="11" />
      <Circle cx="72" cy="58" r="38" fill={THEME.white} stroke={THEME.info[800]} {...LINE} />
      <Path d="M48 58a24 24 0 0 1 24-24" stroke={THEME.primary.default} {...LINE} />
      <Path d="M64 58h.1M80 58h.1" stroke={THEME.info[800]} {...LINE} strokeWidth="7" />
      <Path d="M65 75c4-4 10-4 14 0" stroke={THEME.info[800]} {...LINE} strokeWidth="4" />
      <Path d="M120 28l10-7M124 41l13-2" stroke={THEME.primary.default} {...LINE} />
    </IconSvg>
  );
}
