/*
 * Draws a phone and a speech bubble of four dots, which take their colour from the outcome.
 */
import { Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';
import { type Outcome, OutcomeMark } from './OutcomeMark';
import { PhoneOutline } from './PhoneOutline';

/** A message with a code arrives on the phone. */
export function SmsCode({ outcome, ...props }: IconProps & { outcome?: Outcome }) {
  // The dots are lines of no length that show only through their round caps, and strokeWidth must
  // follow LINE to replace its 5. Only 'error' recolours them, while each given outcome adds its
  // mark on top.
  return (
    <IconSvg viewBoxWidth={158} viewBoxHeight={133} {...props}>
      <PhoneOutline x={24} />
      <Path
        d="M58 28h76a10 10 0 0 1 10 10v32a10 10 0 0 1-10 10H76L60 94V80h-2a10 10 0 0 1-10-10V38a10 10 0 0 1 10-10Z"
        fill={THEME.white}
        stroke={THEME.info[800]}
        {...LINE}
      />
      <Path
        d="M68 54v0M87 54v0M106 54v0M125 54v0"
        stroke={outcome === 'error' ? THEME.danger.default : THEME.primary.default}
        {...LINE}
        strokeWidth="9"
      />
      {outcome && <OutcomeMark outcome={outcome} />}
    </IconSvg>
  );
}
