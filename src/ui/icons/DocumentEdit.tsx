/*
 * Draws a page whose right edge is open from y 5.5 to 18.5, leaving room for PENCIL, which starts
 * at (11.5, 17.5).
 */
import { PENCIL } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function DocumentEdit(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M17 18.5A2.5 2.5 0 0 1 14.5 21h-9A2.5 2.5 0 0 1 3 18.5v-13A2.5 2.5 0 0 1 5.5 3h9A2.5 2.5 0 0 1 17 5.5" />
      <Outline d={`M11.5 17.5${PENCIL}`} />
      <Outline d="M6.5 7.5h6.5M6.5 11h4M6.5 14.5h2" />
    </IconSvg>
  );
}
