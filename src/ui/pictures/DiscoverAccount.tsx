/*
 * Draws a payment card with a dark stripe and, on its right edge, a round plus badge.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/** The product's own account with its card, not opened yet. */
export function DiscoverAccount(props: IconProps) {
  // The stripe runs the card's full width, from 34 to 142. Its `butt` ends, set after the `LINE`
  // spread, stop right there: round ones would stick out by 5.5, half its width.
  return (
    <IconSvg viewBoxWidth={189} viewBoxHeight={127} {...props}>
      <Rect
        x="34"
        y="38"
        width="108"
        height="68"
        rx="11"
        fill={THEME.primary.default}
        stroke={THEME.info[800]}
        {...LINE}
      />
      <Path d="M34 60h108" stroke={THEME.info[800]} {...LINE} strokeWidth="11" strokeLinecap="butt" />
      <Path d="M50 88h26" stroke={THEME.white} {...LINE} />
      <Circle cx="142" cy="98" r="19" fill={THEME.white} stroke={THEME.info[800]} {...LINE} />
      <Path d="M142 89v18M133 98h18" stroke={THEME.primary.default} {...LINE} />
      <Path d="M152 32l9-9M160 47h12M137 25V13" stroke={THEME.primary.default} {...LINE} />
    </IconSvg>
  );
}
