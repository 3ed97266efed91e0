/*
 * Draws a chevron that points right, its tip at (14, 12).
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function RightArrow(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M10 8l4 4-4 4" />
    </IconSvg>
  );
}
