/*
 * Draws a pencil over SQUARE_OPEN_AT_CORNER; its tip is at (11, 13), and the five short rays are
 * laid out around that point.
 */
import { SQUARE_OPEN_AT_CORNER } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function CustomDesign(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={SQUARE_OPEN_AT_CORNER} />
      <Outline d="M15 4.75l4.25 4.25M18.2 7.95l2.4-2.4a1.7 1.7 0 0 0-2.4-2.4l-2.4 2.4M16 5.75l-4.5 4.5c-.4.4-.5 1-.5 2.75 1.75 0 2.35-.1 2.75-.5l4.5-4.5" />
      <Outline d="M8.25 13H7M9 15l-.9.9M11 15.75V17M9 11l-.9-.9M13 15l.9.9" />
    </IconSvg>
  );
}
