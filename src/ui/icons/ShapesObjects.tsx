/*
 * Draws a circle overlapped by a rounded square. Both set plain caps and joins in place of the
 * round ones from `Outline`; being closed, they show no line ends.
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function ShapesObjects(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M3 9a6 6 0 1 0 12 0a6 6 0 1 0-12 0z" strokeLinecap="butt" strokeLinejoin="miter" />
      <Outline
        d="M11.5 9h7a2.5 2.5 0 0 1 2.5 2.5v7a2.5 2.5 0 0 1-2.5 2.5h-7A2.5 2.5 0 0 1 9 18.5v-7A2.5 2.5 0 0 1 11.5 9z"
        strokeLinecap="butt"
        strokeLinejoin="miter"
      />
    </IconSvg>
  );
}
