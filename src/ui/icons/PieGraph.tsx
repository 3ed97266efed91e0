/*
 * Draws three quarters of a pie around (11, 13), with three dots in the open quarter.
 */
import { DOT } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function PieGraph(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={`M11 5a8 8 0 1 0 8 8h-8zM14.75 9.25${DOT}M14.75 5${DOT}M19 9.25${DOT}`} />
    </IconSvg>
  );
}
