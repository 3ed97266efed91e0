/*
 * Draws a tick whose lowest point is at (9.5, 17).
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Ok(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M5 12.5l4.5 4.5L19 7.5" />
    </IconSvg>
  );
}
