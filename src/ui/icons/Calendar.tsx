/*
 * Draws a calendar page; closing the outline returns the pen to (15.5, 21), where the folded
 * corner begins.
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Calendar(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M15.5 21H6a3 3 0 0 1-3-3V8a3 3 0 0 1 3-3h12a3 3 0 0 1 3 3v7.5zv-3a2.5 2.5 0 0 1 2.5-2.5h3" />
      <Outline d="M8 3v4M16 3v4M3 9.5h18M7 13h8M7 16.75h4" />
    </IconSvg>
  );
}
