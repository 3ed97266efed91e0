/*
 * Draws a small phone with a round badge on its right edge that holds an arrow pointing down.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';

export function PhoneUpdate(props: IconProps) {
  // The canvas is just 63 by 57, so strokes are set to 2.5 one by one. The white ring around the
  // badge cuts it off from the phone's outline.
  return (
    <IconSvg viewBoxWidth={63} viewBoxHeight={57} {...props}>
      <Rect
        x="12"
        y="2"
        width="29"
        height="53"
        rx="6"
        fill={THEME.primary[90]}
        stroke={THEME.info[800]}
        strokeWidth="2.5"
      />
      <Path d="M23 8h7" stroke={THEME.info[800]} strokeWidth="2.5" strokeLinecap="round" />
      <Circle cx="42" cy="32" r="14" fill={THEME.primary.default} stroke={THEME.white} strokeWidth="2.5" />
      <Path
        d="M42 25v13M36.5 33 42 38.5 47.5 33"
        stroke={THEME.white}
        strokeWidth="2.5"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </IconSvg>
  );
}
