/*
 * Draws a curved green arrow with a white rim in a box of 48 by 57. The caller's props are spread
 * after the box size, so they can replace it.
 */
import { Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import type { IconProps } from '@/ui/icons/IconSvg';
import { IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from '@/ui/pictures/line';
/** Money that has arrived. It lies over the badge of its account. */
export function ArrowGreen(props: IconProps) {
  // Later shapes cover earlier ones, so the white strokes must come first: 15 wide under a green
  // 7, they leave (15 - 7) / 2 = 4 units of rim on each side.
  return (
    <IconSvg viewBoxWidth={48} viewBoxHeight={57} {...props}>
      <Path
        d="M40 6c2 18-5 31-22 38"
        stroke={THEME.white}
        strokeWidth="15"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M26 29 14 45l19 6"
        stroke={THEME.white}
        strokeWidth="15"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M40 6c2 18-5 31-22 38M26 29 14 45l19 6"
        stroke={THEME.success.default}
        {...LINE}
        strokeWidth="7"
      />
    </IconSvg>
  );
}
