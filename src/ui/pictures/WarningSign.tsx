/*
 * Draws a triangle with an exclamation mark and short rays beside it.
 */
import { Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/** Something needs a second look. */
export function WarningSign(props: IconProps) {
  // The mark's point is a line of half a unit, which its round caps and width of 9 turn into a
  // dot; without the caps it would nearly vanish.
  return (
    <IconSvg viewBoxWidth={158} viewBoxHeight={133} {...props}>
      <Path
        d="M79 16l53 96H26z"
        fill={THEME.warning[90]}
        stroke={THEME.warning.default}
        {...LINE}
        strokeWidth="9"
      />
      <Path d="M79 52v28M79 96v.5" stroke={THEME.warning.default} {...LINE} strokeWidth="9" />
      <Path d="M26 40l-10-6M22 62H10M132 40l10-6M136 62h12" stroke={THEME.info[800]} {...LINE} />
    </IconSvg>
  );
}
