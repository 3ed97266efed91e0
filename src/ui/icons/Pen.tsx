/*
 * Draws a slanted pen, its point in the lower left corner at (4, 20).
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Pen(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M4 20v-4.2L15.8 4a2.97 2.97 0 0 1 4.2 4.2L8.2 20zM13.5 6.3l4.2 4.2M9.5 14.5l3-3" />
    </IconSvg>
  );
}
