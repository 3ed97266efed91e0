/*
 * Draws a car from the front with a sign on its roof, mirrors and two dots as headlights. The
 * wheels start at y 18, on the lower edge of the body.
 */
import { DOT } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Taxi(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M6 11l1.5-4.1A2 2 0 0 1 9.4 5.5h5.2a2 2 0 0 1 1.9 1.4L18 11M10 5.5V3h4v2.5M3 8.75h2M19 8.75h2" />
      <Outline d={`M5.5 11h13a2 2 0 0 1 2 2v5h-17v-5a2 2 0 0 1 2-2zM7 14.5${DOT}M17 14.5${DOT}`} />
      <Outline d="M5 18v2a1 1 0 0 0 1 1h1a1 1 0 0 0 1-1v-2M16 18v2a1 1 0 0 0 1 1h1a1 1 0 0 0 1-1v-2" />
    </IconSvg>
  );
}
