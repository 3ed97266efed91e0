/*
 * Draws a tilted pair of scales: the left pan hangs at y 16, the right one at 12.5.
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Legal(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M12 3v2.75M6 9c2.5 0 3.5-3 6-3.25S15.5 6.5 18 5.5" />
      <Outline d="M6 9l-3.5 7M6 9l3.5 7M2 16h8a4 4 0 0 1-8 0z" />
      <Outline d="M18 5.5 14.5 12.5M18 5.5l3.5 7M14 12.5h8a4 4 0 0 1-8 0z" />
    </IconSvg>
  );
}
