/*
 * Draws a bag whose handle starts on its front at y 11.5 and arches above the top edge to y 3.
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function ShoppingBag(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M6.5 8h11a2 2 0 0 1 2 1.8l.9 8.7a2.3 2.3 0 0 1-2.3 2.5H5.9a2.3 2.3 0 0 1-2.3-2.5l.9-8.7A2 2 0 0 1 6.5 8z" />
      <Outline d="M8.5 11.5v-5a3.5 3.5 0 0 1 7 0v5" />
    </IconSvg>
  );
}
