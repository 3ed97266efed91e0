/*
 * Draws a camera body with a raised middle and a lens of radius 3.5 around (12, 13).
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Camera(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M3 9a2.5 2.5 0 0 1 2.5-2.5h2L9 4h6l1.5 2.5h2A2.5 2.5 0 0 1 21 9v8.5a2.5 2.5 0 0 1-2.5 2.5h-13A2.5 2.5 0 0 1 3 17.5z" />
      <Outline d="M8.5 13a3.5 3.5 0 1 0 7 0a3.5 3.5 0 1 0-7 0z" />
    </IconSvg>
  );
}
