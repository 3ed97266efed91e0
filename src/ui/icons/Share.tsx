/*
 * Draws a box with a gap in its top edge from x 8 to 16, and an arrow rising through it.
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Share(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M8 8.5H6.5A2.5 2.5 0 0 0 4 11v7.5A2.5 2.5 0 0 0 6.5 21h11a2.5 2.5 0 0 0 2.5-2.5V11a2.5 2.5 0 0 0-2.5-2.5H16" />
      <Outline d="M12 14.5V3M8.5 6.5 12 3l3.5 3.5" />
    </IconSvg>
  );
}
