/*
 * Draws a camera in front of a pale band, with short rays at both upper corners.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from '@/ui/pictures/line';

/** A camera that looks at what was paid. */
export function ReceiptCamera(props: IconProps) {
  // The body spans 28 to 130 across, so the lens at 79 sits in its middle; move both together. The
  // spread of props comes after the view box, so a caller's value for the same prop replaces the
  // one given here.
  return (
    <IconSvg viewBoxWidth={158} viewBoxHeight={133} {...props}>
      <Rect x="6" y="46" width="146" height="66" rx="33" fill={THEME.primary[90]} />
      <Path
        d="M28 50a10 10 0 0 1 10-10h16l10-14h30l10 14h16a10 10 0 0 1 10 10v52a10 10 0 0 1-10 10H38a10 10 0 0 1-10-10z"
        fill={THEME.white}
        stroke={THEME.info[800]}
        {...LINE}
      />
      <Circle cx="79" cy="76" r="23" fill={THEME.primary[100]} stroke={THEME.info[800]} {...LINE} />
      <Path d="M66 76a13 13 0 0 1 13-13" stroke={THEME.primary.default} {...LINE} />
      <Path d="M113 57h4" stroke={THEME.warning.default} {...LINE} strokeWidth="7" />
      <Path d="M130 26l8-8M137 35l11-3M28 26l-8-8M21 35l-11-3" stroke={THEME.primary.default} {...LINE} />
    </IconSvg>
  );
}
