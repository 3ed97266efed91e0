/*
 * Draws two axes and a rising line whose arrowhead has its corner at (20.5, 7).
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Chart(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M3 3v18h18" />
      <Outline d="M7 16l4-4.5 3 3L20.5 7M16 7h4.5v4.5" />
    </IconSvg>
  );
}
