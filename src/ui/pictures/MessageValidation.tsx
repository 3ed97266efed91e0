/*
 * Draws a phone, a speech bubble that sticks out over its right side, and a tick on a round badge
 * in the bubble. Each layer is filled and partly covers the one before, so the order matters.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/** The code from the message was the right one. */
export function MessageValidation(props: IconProps) {
  // The bubble spans x 57 to 137 and y 38 to 84, which puts its middle, and the badge, at 97,61.
  return (
    <IconSvg viewBoxWidth={158} viewBoxHeight={133} {...props}>
      <Rect
        x="28"
        y="10"
        width="62"
        height="113"
        rx="11"
        fill={THEME.primary[90]}
        stroke={THEME.info[800]}
        {...LINE}
      />
      <Path d="M52 22h14" stroke={THEME.info[800]} {...LINE} />
      <Path
        d="M66 38h62a9 9 0 0 1 9 9v28a9 9 0 0 1-9 9H84l-14 12V84h-4a9 9 0 0 1-9-9V47a9 9 0 0 1 9-9Z"
        fill={THEME.white}
        stroke={THEME.info[800]}
        {...LINE}
      />
      <Circle cx="97" cy="61" r="15" fill={THEME.success.default} />
      <Path d="M90 61l5 5 9-10" stroke={THEME.white} {...LINE} strokeWidth="4" />
      <Path d="M126 24l7-9M140 32l10-4" stroke={THEME.success.default} {...LINE} />
    </IconSvg>
  );
}
