/*
 * Draws a pump on a ground line with a display, and a hose that leaves its right side at y 13 and
 * loops upwards.
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function GasStation(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M3.5 21V5.5A2.5 2.5 0 0 1 6 3h5a2.5 2.5 0 0 1 2.5 2.5V21M2 21h13" />
      <Outline d="M6.75 6.5h3.5V10h-3.5zM7 13.5h3" />
      <Outline d="M13.5 13h1.75a2 2 0 0 1 2 2v1.75a2.13 2.13 0 0 0 4.25 0V8.8a2 2 0 0 0-.6-1.4L17.25 3.75M18 4.5V8a1.75 1.75 0 0 0 1.75 1.75h1.75" />
    </IconSvg>
  );
}
