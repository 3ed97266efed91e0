/*
 * Draws a fork on the left and a knife on the right, both ending at y 21.
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Restaurant(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M4 3v4.5a3.25 3.25 0 0 0 6.5 0V3M7.25 3v18" />
      <Outline d="M16 21V3c3 .8 4.5 3.6 4.5 7.2v1.3a2 2 0 0 1-2 2H16" />
    </IconSvg>
  );
}
