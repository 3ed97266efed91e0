/*
 * Draws a receipt with a torn lower edge, its printed lines and a round badge with a check mark.
 */
import { Circle, Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from '@/ui/pictures/line';

/** A receipt on which everything was found. */
export function ExpenseValidated(props: IconProps) {
  // Later shapes paint over earlier ones, so the badge hides part of the receipt's right edge. On
  // the check mark strokeWidth follows LINE, so 6 wins over a width LINE may set.
  return (
    <IconSvg viewBoxWidth={158} viewBoxHeight={133} {...props}>
      <Path
        d="M40 12h66v108l-11-8-11 8-11-8-11 8-11-8-11 8z"
        fill={THEME.primary[90]}
        stroke={THEME.info[800]}
        {...LINE}
      />
      <Path d="M54 32h38M54 48h24" stroke={THEME.primary.default} {...LINE} />
      <Path d="M54 68h14M54 84h14" stroke={THEME.info[300]} {...LINE} />
      <Circle cx="108" cy="82" r="25" fill={THEME.success.default} stroke={THEME.info[800]} {...LINE} />
      <Path d="M97 82l8 9 15-17" stroke={THEME.white} {...LINE} strokeWidth="6" />
      <Path d="M122 30l9-8M128 42l12-3M24 60l-12-3M26 46l-9-8" stroke={THEME.primary.default} {...LINE} />
    </IconSvg>
  );
}
