/*
 * Draws a heart inside a shield; both outlines start and close on the middle line, x 12.
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Medecine(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M12 3l8 3v6c0 4.5-3.3 7.5-8 9-4.7-1.5-8-4.5-8-9V6z" />
      <Outline d="M12 15.5l-3.1-3.1a2 2 0 0 1 3.1-2.5 2 2 0 0 1 3.1 2.5z" />
    </IconSvg>
  );
}
