/*
 * Draws a chevron that points up, its tip at (12, 10).
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function UpArrow(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M8 14l4-4 4 4" />
    </IconSvg>
  );
}
