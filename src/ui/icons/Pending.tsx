/*
 * Draws a clock whose upper left quarter is broken into three short arcs on the same radius of 9.
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Pending(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M12 3a9 9 0 1 1-9 9" />
      <Outline d="M3.52 9A9 9 0 0 1 3.88 8.13M5.31 5.98A9 9 0 0 1 5.98 5.31M8.13 3.88A9 9 0 0 1 9 3.52" />
      <Outline d="M12 7.25V12H8.5" />
    </IconSvg>
  );
}
