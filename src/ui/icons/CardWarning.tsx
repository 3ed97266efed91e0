/*
 * Draws a card left open at its lower right, where an octagon around (17.25, 17.25) holds a bar
 * above a DOT.
 */
import { DOT } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function CardWarning(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M9.5 19h-4A2.5 2.5 0 0 1 3 16.5v-9A2.5 2.5 0 0 1 5.5 5h13A2.5 2.5 0 0 1 21 7.5v2.25M3 9.5h18" />
      <Outline d={`M15.25 12.5h4l2.75 2.75v4L19.25 22h-4l-2.75-2.75v-4zM17.25 15v2.25M17.25 19.75${DOT}`} />
    </IconSvg>
  );
}
