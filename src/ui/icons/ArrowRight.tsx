/*
 * Draws a shaft from x 5 to 19, with the head's tip at (19, 12).
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function ArrowRight(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M5 12h14m-6-6 6 6-6 6" />
    </IconSvg>
  );
}
