/*
 * Draws windows and a door on BUILDING, which Hospital uses too, so a change to that path alters
 * both icons.
 */
import { BUILDING } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Corporate(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={BUILDING} />
      <Outline d="M11.25 6.5h1.5M11.25 9.5h1.5M11.25 12.5h1.5M10.75 21v-4.5h2.5V21M5.75 13.5h.5M5.75 17h.5M17.75 13.5h.5M17.75 17h.5" />
    </IconSvg>
  );
}
