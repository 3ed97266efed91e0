/*
 * Draws a phone with a ticked shield on it and short strokes at both sides, plus a badge when
 * there is an `outcome`. The phone itself comes from PhoneOutline.
 */
import { Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';
import { type Outcome, OutcomeMark } from './OutcomeMark';
import { PhoneOutline } from './PhoneOutline';

/** The phone on which the user approves operations. */
export function PhoneSecure({ outcome, ...props }: IconProps & { outcome?: Outcome }) {
  // PhoneOutline's default place, 46 with a width of 66, puts its middle at 79, where the shield's
  // tip is; another `x` would need the shield moved too.
  return (
    <IconSvg viewBoxWidth={158} viewBoxHeight={133} {...props}>
      <Path d="M28 36l-11-7M22 62H8M130 36l11-7M136 62h14" stroke={THEME.primary.default} {...LINE} />
      <PhoneOutline />
      <Path
        d="M79 30l20 8v15c0 14-9 23-20 28-11-5-20-14-20-28V38Z"
        fill={THEME.white}
        stroke={THEME.primary.default}
        {...LINE}
      />
      <Path d="M70 55l7 7 12-13" stroke={THEME.primary.default} {...LINE} />
      {outcome && <OutcomeMark outcome={outcome} />}
    </IconSvg>
  );
}
