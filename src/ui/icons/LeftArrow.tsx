/*
 * Draws a chevron that points left, its tip at (10, 12).
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function LeftArrow(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M14 8l-4 4 4 4" />
    </IconSvg>
  );
}
