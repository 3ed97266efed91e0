/*
 * Draws an identity card with a portrait and two lines of text, and a tick badge over its lower
 * right corner.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/** An identity card that has been checked. */
export function Identity(props: IconProps) {
  // The badge comes after the card, whose corner at 136, 108 it covers. Head and shoulders share
  // the middle x 49: the shoulders run from 29 to 69.
  return (
    <IconSvg viewBoxWidth={158} viewBoxHeight={133} {...props}>
      <Rect
        x="14"
        y="24"
        width="122"
        height="84"
        rx="12"
        fill={THEME.primary[90]}
        stroke={THEME.info[800]}
        {...LINE}
      />
      <Circle cx="49" cy="54" r="12" fill={THEME.white} stroke={THEME.info[800]} {...LINE} />
      <Path d="M29 90c1-24 39-24 40 0z" fill={THEME.white} stroke={THEME.info[800]} {...LINE} />
      <Path d="M85 48h34M85 65h22" stroke={THEME.primary.default} {...LINE} />
      <Circle cx="126" cy="99" r="22" fill={THEME.success.default} stroke={THEME.info[800]} {...LINE} />
      <Path d="M116 99l7 8 13-15" stroke={THEME.white} {...LINE} strokeWidth="6" />
    </IconSvg>
  );
}
