/*
 * Draws an arrow that rises from the lower left and bends to the right.
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Transfer(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M4 20v-6.5A5.5 5.5 0 0 1 9.5 8H20M15.5 3.5 20 8l-4.5 4.5" />
    </IconSvg>
  );
}
