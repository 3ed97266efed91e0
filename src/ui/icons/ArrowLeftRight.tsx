/*
 * Draws two arrows, the upper one pointing right at y 8 and the lower one left at y 16.
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function ArrowLeftRight(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M3 8h18m-4-4 4 4-4 4" />
      <Outline d="M21 16H3m4-4-4 4 4 4" />
    </IconSvg>
  );
}
