/*
 * Draws a white card with five bars, and a plus and a minus in circles at its sides. What comes
 * later is painted on top: the left circle reaches x = 60 and so covers the card's edge at 56.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/** Money that comes in and goes out, in good order. */
export function AccountingTour(props: IconProps) {
  // LINE is spread before the attributes that differ from it, as the later one wins: the bars get
  // a width of 10 instead of 4. The caller's props come last on the icon for the same reason.
  return (
    <IconSvg viewBoxWidth={240} viewBoxHeight={96} {...props}>
      <Rect x="56" y="8" width="128" height="80" rx="10" fill={THEME.white} {...LINE} />
      <Path
        d="M76 70V52M98 70V38M120 70V46M142 70V26M164 70V34"
        {...LINE}
        strokeWidth="10"
        stroke={THEME.primary.default}
      />
      <Circle cx="44" cy="70" r="16" fill={THEME.success[100]} {...LINE} />
      <Path d="M44 62v16M37 70h14" {...LINE} stroke={THEME.success.default} />
      <Circle cx="196" cy="26" r="16" fill={THEME.warning[100]} {...LINE} />
      <Path d="M189 26h14" {...LINE} stroke={THEME.warning.default} />
      <Path d="M20 30l10 5M32 14l5 9M222 66l-10-3M208 82l-6-8" {...LINE} stroke={THEME.primary.default} />
    </IconSvg>
  );
}
