/*
 * Draws a padlock with a keyhole and short strokes in the danger colour at both sides. Shackle,
 * body and keyhole share the middle x 79.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/** Closed for now. */
export function Padlock(props: IconProps) {
  // The shackle ends at y 58 and the body starts at 57; painted later, the body hides the
  // shackle's ends.
  return (
    <IconSvg viewBoxWidth={158} viewBoxHeight={133} {...props}>
      <Path d="M55 58V36a24 24 0 0 1 48 0v22" stroke={THEME.info[800]} {...LINE} strokeWidth="9" />
      <Rect
        x="39"
        y="57"
        width="80"
        height="66"
        rx="13"
        fill={THEME.primary[90]}
        stroke={THEME.info[800]}
        {...LINE}
      />
      <Circle cx="79" cy="84" r="8" fill={THEME.primary.default} />
      <Path d="M79 87v15" stroke={THEME.primary.default} {...LINE} strokeWidth="7" />
      <Path d="M130 42l12-8M134 62h14M28 42l-12-8M24 62H10" stroke={THEME.danger.default} {...LINE} />
    </IconSvg>
  );
}
