/*
 * Draws two diagonals that cross at the centre, (12, 12).
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Cross(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M8 8l8 8M16 8l-8 8" />
    </IconSvg>
  );
}
