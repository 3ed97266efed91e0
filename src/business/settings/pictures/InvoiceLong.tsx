/*
 * Draws an invoice with a torn lower edge, as SVG paths in theme colours.
 */
import { Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from '@/ui/pictures/line';

/** A long invoice, still without an amount. */
export function InvoiceLong(props: IconProps) {
  // The six steps of the torn edge (11, 12, 11, 11, 12, 11) add up to the width of 68, so `Z`
  // closes the sheet with a straight left side.
  return (
    <IconSvg viewBoxWidth={136} viewBoxHeight={136} {...props}>
      <Path
        d="M34 12h68v112l-11-8-12 8-11-8-11 8-12-8-11 8Z"
        fill={THEME.white}
        stroke={THEME.info[800]}
        {...LINE}
      />
      <Path d="M48 30h22M48 46h40M48 60h40M48 74h26" stroke={THEME.info[200]} {...LINE} />
      <Path d="M74 94h14" stroke={THEME.primary.default} {...LINE} strokeWidth="8" />
      <Path d="M14 44l9 5M10 70h11M122 44l-9 5M126 70h-11" stroke={THEME.primary.default} {...LINE} />
    </IconSvg>
  );
}
