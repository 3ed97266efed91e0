/*
 * Draws a bank front with an arrow that leads to a dashed, empty outline, and a coin above the
 * arrow. The dashes alone mark the target as absent, since the outline gets no fill colour here.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from '@/ui/pictures/line';

/** Money has to leave an account that isn't there yet. */
export function TransferLook(props: IconProps) {
  // The dash pattern draws 7 units and skips 8. The coin's sign sets its `strokeWidth` after
  // `LINE`, so that 3 wins over a width from there.
  return (
    <IconSvg viewBoxWidth={158} viewBoxHeight={133} {...props}>
      <Path d="M16 118h126" stroke={THEME.info[200]} {...LINE} />
      <Path d="M22 56l31-24 31 24z" fill={THEME.primary[90]} stroke={THEME.info[800]} {...LINE} />
      <Path d="M32 66v30M53 66v30M74 66v30M24 104h58" stroke={THEME.info[800]} {...LINE} />
      <Path d="M92 74h18M104 66l8 8-8 8" stroke={THEME.primary.default} {...LINE} />
      <Rect
        x="122"
        y="50"
        width="28"
        height="54"
        rx="6"
        stroke={THEME.info[300]}
        {...LINE}
        strokeDasharray="7 8"
      />
      <Circle cx="110" cy="30" r="15" fill={THEME.warning[100]} stroke={THEME.info[800]} {...LINE} />
      <Path
        d="M115 24.5a7 7 0 1 0 0 11M102 28h9M102 32.5h9"
        stroke={THEME.warning.default}
        {...LINE}
        strokeWidth="3"
      />
    </IconSvg>
  );
}
