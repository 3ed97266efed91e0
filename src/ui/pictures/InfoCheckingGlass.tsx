/*
 * Draws an envelope, then a magnifying glass over its lower right corner with an "i" inside.
 * Shapes are painted in source order, so the white lens must follow the envelope to hide the
 * corner beneath it.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/** Something in the file needs an answer. */
export function InfoCheckingGlass(props: IconProps) {
  // The handle's `strokeWidth` stands after `{...LINE}` because the later prop wins over a width
  // in the spread.
  return (
    <IconSvg viewBoxWidth={158} viewBoxHeight={133} {...props}>
      <Rect
        x="16"
        y="20"
        width="108"
        height="78"
        rx="10"
        fill={THEME.primary[90]}
        stroke={THEME.info[800]}
        {...LINE}
      />
      <Path d="M18 26l52 42 52-42" stroke={THEME.info[800]} {...LINE} />
      <Path d="M125 107l17 17" stroke={THEME.info[800]} {...LINE} strokeWidth="9" />
      <Circle cx="107" cy="88" r="25" fill={THEME.white} stroke={THEME.info[800]} {...LINE} />
      <Path d="M107 87v14M107 75v.5" stroke={THEME.warning.default} {...LINE} strokeWidth="7" />
    </IconSvg>
  );
}
