/*
 * Draws a shaft from x 19 to 5, with the head's tip at (5, 12).
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function ArrowLeft(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M19 12H5m6-6-6 6 6 6" />
    </IconSvg>
  );
}
