/*
 * Draws a balance from back to front: post and foot, curved beam, cords, and the two bowls last,
 * so that their fill lies over the ends of the cords.
 */
import { Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/** A pair of scales. It shows on a dark page. */
export function Law(props: IconProps) {
  // The cords hang from x 66 and 194, both 64 from the post at 130; move the two sides together to
  // keep it level.
  return (
    <IconSvg viewBoxWidth={261} viewBoxHeight={171} {...props}>
      <Path d="M130 18v128M98 150h64" stroke={THEME.white} {...LINE} />
      <Path d="M66 46c24 0 42-12 64-12s40 12 64 12" stroke={THEME.white} {...LINE} />
      <Path d="M66 46l-26 54M66 46l26 54M194 46l-26 54M194 46l26 54" stroke={THEME.primary[300]} {...LINE} />
      <Path
        d="M36 100h60c0 16-13 26-30 26s-30-10-30-26zM164 100h60c0 16-13 26-30 26s-30-10-30-26z"
        fill={THEME.primary.default}
        stroke={THEME.white}
        {...LINE}
      />
    </IconSvg>
  );
}
