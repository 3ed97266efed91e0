/*
 * Draws a house and its doorstep line; only the closed outline asks for mitred joins, the line
 * keeps what Outline gives it.
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Home(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline
        d="M10.4 3.6a2.5 2.5 0 0 1 3.2 0l6 5A3 3 0 0 1 20.7 11v7a3 3 0 0 1-3 3H6.3a3 3 0 0 1-3-3v-7a3 3 0 0 1 1.1-2.4z"
        strokeWidth={1.50963}
        strokeLinecap="butt"
        strokeLinejoin="miter"
      />
      <Outline d="M9 17h6" strokeWidth={1.50963} />
    </IconSvg>
  );
}
