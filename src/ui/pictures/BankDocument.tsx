/*
 * Draws a sheet with a folded corner, and on it a bank's gable, three columns and a line of text.
 */
import { Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/** A paper that bears the front of a bank. */
export function BankDocument(props: IconProps) {
  // The fold's two strokes run from 94, 8 to 116, 30, the ends of the sheet's slanted edge: move
  // them together.
  return (
    <IconSvg viewBoxWidth={158} viewBoxHeight={133} {...props}>
      <Rect x="8" y="34" width="142" height="72" rx="36" fill={THEME.primary[90]} />
      <Path d="M42 8h52l22 22v95H42z" fill={THEME.white} stroke={THEME.info[800]} {...LINE} />
      <Path d="M94 8v22h22" stroke={THEME.info[800]} {...LINE} />
      <Path d="M58 60l21-14 21 14z" fill={THEME.primary.default} stroke={THEME.primary.default} {...LINE} />
      <Path d="M62 68v14M79 68v14M96 68v14M58 90h42" stroke={THEME.primary.default} {...LINE} />
      <Path d="M58 107h26" stroke={THEME.info[300]} {...LINE} />
    </IconSvg>
  );
}
