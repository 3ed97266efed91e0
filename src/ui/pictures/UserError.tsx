/*
 * Draws a head and shoulders with a crossed-out badge at the lower right.
 */
import { Circle, Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/** It is not known who somebody is. */
export function UserError(props: IconProps) {
  // The badge comes after the shoulders so that it covers their right edge. Its cross runs from
  // 110 to 128, around the centre at 119, and sets its width after LINE to replace the 5.
  return (
    <IconSvg viewBoxWidth={158} viewBoxHeight={133} {...props}>
      <Path
        d="M25 122c0-34 22-50 48-50s48 16 48 50z"
        fill={THEME.primary[90]}
        stroke={THEME.info[800]}
        {...LINE}
      />
      <Circle cx="73" cy="38" r="26" fill={THEME.white} stroke={THEME.info[800]} {...LINE} />
      <Circle cx="119" cy="92" r="24" fill={THEME.danger.default} stroke={THEME.info[800]} {...LINE} />
      <Path d="M110 83l18 18M128 83l-18 18" stroke={THEME.white} {...LINE} strokeWidth="6" />
      <Path d="M124 30l12-8M130 48h13M22 30l-12-8M16 48H4" stroke={THEME.danger.default} {...LINE} />
    </IconSvg>
  );
}
