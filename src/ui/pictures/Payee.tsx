/*
 * Draws the head and shoulders of a person, with a badge on top when there is an `outcome`. The
 * head is painted over the shoulders.
 */
import { Circle, Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';
import { type Outcome, OutcomeMark } from './OutcomeMark';

/** Somebody who gets money from the user. */
export function Payee({ outcome, ...props }: IconProps & { outcome?: Outcome }) {
  // The mouth is a straight line for 'error' and a smile otherwise, also without an outcome. The
  // eyes are lines of no length, which show as dots only with a round cap, so they rely on `LINE`
  // for it.
  return (
    <IconSvg viewBoxWidth={158} viewBoxHeight={133} {...props}>
      <Path
        d="M28 124v-9a34 34 0 0 1 34-34h34a34 34 0 0 1 34 34v9Z"
        fill={THEME.primary[90]}
        stroke={THEME.info[800]}
        {...LINE}
      />
      <Circle cx="79" cy="39" r="29" fill={THEME.white} stroke={THEME.info[800]} {...LINE} />
      <Path
        d={outcome === 'error' ? 'M70 48h18' : 'M69 45c6 6 14 6 20 0'}
        stroke={THEME.primary.default}
        {...LINE}
      />
      <Path d="M69 33v0M89 33v0" stroke={THEME.info[800]} {...LINE} strokeWidth="7" />
      {outcome && <OutcomeMark outcome={outcome} />}
    </IconSvg>
  );
}
