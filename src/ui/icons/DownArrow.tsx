/*
 * Draws a chevron on a rounded tile that fills the viewBox.
 */
import { Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from './IconSvg';

/** `fill` colours the tile behind the chevron. */
export function DownArrow({ fill = THEME.info[100], ...props }: IconProps) {
  // The tile must stay first: svg paints in order, so a later Rect would cover the chevron.
  return (
    <IconSvg {...props}>
      <Rect width={24} height={24} rx={8} fill={fill} />
      <Path
        d="M8.5 10.25l3.5 3.5 3.5-3.5-3.5 3z"
        fill="currentColor"
        stroke="currentColor"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </IconSvg>
  );
}
