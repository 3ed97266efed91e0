/*
 * Draws a card with a person's bust and a round plus badge on its right edge.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/** Somebody to add: a card with a person, and a plus. */
export function AddBeneficiary(props: IconProps) {
  // The badge is painted after the card, and its white ring sets the two apart. Its centre, 122 by
  // 98, is also that of the plus, which runs from 89 to 107 and from 113 to 131.
  return (
    <IconSvg viewBoxWidth={158} viewBoxHeight={133} {...props}>
      <Rect
        x="22"
        y="22"
        width="100"
        height="90"
        rx="12"
        fill={THEME.primary[90]}
        stroke={THEME.info[800]}
        {...LINE}
      />
      <Circle cx="72" cy="54" r="14" fill={THEME.white} stroke={THEME.info[800]} {...LINE} />
      <Path d="M46 94c2-15 13-20 26-20s24 5 26 20" fill={THEME.white} stroke={THEME.info[800]} {...LINE} />
      <Circle cx="122" cy="98" r="21" fill={THEME.success.default} stroke={THEME.white} strokeWidth="5" />
      <Path d="M122 89v18M113 98h18" stroke={THEME.white} {...LINE} />
      <Path d="M134 32l9-7M137 46h11" stroke={THEME.primary.default} {...LINE} />
    </IconSvg>
  );
}
