/*
 * Draws a sheet with two lines of text and a signature, and a pen reaching over its right edge.
 * The pen comes last to cover the sheet, and the text lines override the `LINE` stroke after the
 * spread.
 */
import { Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/** A paper to sign. */
export function NewMandate(props: IconProps) {
  return (
    <IconSvg viewBoxWidth={70} viewBoxHeight={70} {...props}>
      <Path
        d="M13 8h34a5 5 0 0 1 5 5v44a5 5 0 0 1-5 5H13a5 5 0 0 1-5-5V13a5 5 0 0 1 5-5z"
        fill={THEME.white}
        {...LINE}
      />
      <Path d="M17 20h26M17 29h18" {...LINE} stroke={THEME.primary.default} />
      <Path d="M16 50c4-7 7-7 7-2s4 4 8 0" {...LINE} />
      <Path d="M35 50l2-9 20-20a5 5 0 0 1 7 7L44 48z" fill={THEME.primary[100]} {...LINE} />
    </IconSvg>
  );
}
