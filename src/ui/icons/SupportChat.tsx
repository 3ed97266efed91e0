/*
 * Draws a speech bubble, open at its upper right for a badge with two dots, each 1.25 from its
 * centre.
 */
import { BADGE, DOT } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function SupportChat(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M10.5 4H6a3 3 0 0 0-3 3v14l4-3.5h11a3 3 0 0 0 3-3v-1" />
      <Outline d={`M17.25 6.75${BADGE}M16 6.75${DOT}M18.5 6.75${DOT}`} />
    </IconSvg>
  );
}
