/*
 * Draws a phone with a letter across it that is wider than the phone, and an exclamation mark in a
 * badge on the letter's upper right corner. Later layers cover earlier ones, so the badge comes
 * last.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/** A phone that shows a letter, which is still unread. */
export function PhoneMailCard(props: IconProps) {
  // Phone, letter and flap share the middle x 79. The mark's dot is a line of no length, which
  // shows only thanks to its round cap.
  return (
    <IconSvg viewBoxWidth={158} viewBoxHeight={133} {...props}>
      <Rect
        x="48"
        y="5"
        width="62"
        height="123"
        rx="13"
        fill={THEME.primary[90]}
        stroke={THEME.info[800]}
        {...LINE}
      />
      <Path d="M72 17h14" stroke={THEME.info[800]} {...LINE} />
      <Rect
        x="26"
        y="42"
        width="106"
        height="60"
        rx="8"
        fill={THEME.white}
        stroke={THEME.info[800]}
        {...LINE}
      />
      <Path d="M30 49l41 27a14 14 0 0 0 16 0l41-27" stroke={THEME.info[800]} {...LINE} />
      <Circle cx="131" cy="43" r="13" fill={THEME.primary.default} stroke={THEME.white} strokeWidth="4" />
      <Path d="M131 37v7M131 49.5v0" stroke={THEME.white} strokeWidth="4" strokeLinecap="round" />
    </IconSvg>
  );
}
