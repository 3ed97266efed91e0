/*
 * Draws walls on a ground line, a roof with its peak at (12, 3) and a rounded door.
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function House(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M5 9.5V21M19 9.5V21M3 21h18M2.5 11.5 12 3l9.5 8.5" />
      <Outline d="M9.5 21v-5A1.5 1.5 0 0 1 11 14.5h2a1.5 1.5 0 0 1 1.5 1.5v5" />
    </IconSvg>
  );
}
