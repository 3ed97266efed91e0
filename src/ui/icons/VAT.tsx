/*
 * Draws a percent sign inside two open arcs, the second being the first turned by 180 degrees
 * about (12, 12).
 */
import { DOT } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function VAT(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M6.7 15.4l-1.06 2.96A9 9 0 0 1 16.5 4.21M17.3 8.6l1.06-2.96A9 9 0 0 1 7.5 19.79" />
      <Outline d={`M14.75 9.25l-5.5 5.5M9.25 9.25${DOT}M14.75 14.75${DOT}`} />
    </IconSvg>
  );
}
