/*
 * Draws a contact card with a person's bust on the left and three lines of text on the right.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/** The card of somebody to send invoices to. */
export function Customer(props: IconProps) {
  // Shared by the card, the head and the shoulders. The stroke follows the spread, so this colour
  // holds whatever `LINE` contains.
  const outline = { ...LINE, stroke: THEME.info[800] };
  // The head and the shoulders are both centred on x 88.
  return (
    <IconSvg viewBoxWidth={240} viewBoxHeight={130} {...props}>
      <Rect x="14" y="34" width="212" height="74" rx="37" fill={THEME.primary[90]} />
      <Rect x="48" y="16" width="144" height="98" rx="12" fill={THEME.white} {...outline} />
      <Circle cx="88" cy="52" r="14" fill={THEME.warning[300]} {...outline} />
      <Path d="M64 94c2-17 12-24 24-24s22 7 24 24z" fill={THEME.primary.default} {...outline} />
      <Path d="M130 46h42M130 64h30" {...LINE} stroke={THEME.info[300]} />
      <Path d="M130 86h20" {...LINE} stroke={THEME.success.default} />
      <Path d="M22 22l10 6M34 8l5 10M214 18l-8 9" {...LINE} stroke={THEME.primary.default} />
    </IconSvg>
  );
}
