/*
 * Draws BUILDING, shared with Corporate, with a cross centred on (12, 6.75), a door and three rows
 * of windows on each side.
 */
import { BUILDING } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Hospital(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={BUILDING} />
      <Outline d="M12 5.25v3M10.5 6.75h3M11.25 11h1.5M11.25 14h1.5M10.75 21v-3.5h2.5V21M5.75 12.75h.5M5.75 15.25h.5M5.75 17.75h.5M17.75 12.75h.5M17.75 15.25h.5M17.75 17.75h.5" />
    </IconSvg>
  );
}
