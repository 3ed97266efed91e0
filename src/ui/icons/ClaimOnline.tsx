/*
 * Draws a window with three DOTs and a BADGE; the chevron's move is relative, so it counts from
 * the point where BADGE ends.
 */
import { BADGE, DOT } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function ClaimOnline(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M10.75 20H6a3 3 0 0 1-3-3V7a3 3 0 0 1 3-3h12a3 3 0 0 1 3 3v3.75M3 9h18" />
      <Outline d={`M6.25 6.5${DOT}M9 6.5${DOT}M11.75 6.5${DOT}`} />
      <Outline d={`M17.25 17.25${BADGE}m-1 -2 2 2-2 2`} />
    </IconSvg>
  );
}
