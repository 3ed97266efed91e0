/*
 * Draws four rounded tiles, each with its own mark or none, in a box of 26: two tiles of 8.5 with
 * a gap and margins of 3 fill it exactly. A box size in the props replaces this one.
 */
import { DOT } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Services(props: IconProps) {
  return (
    <IconSvg viewBoxWidth={26} viewBoxHeight={26} {...props}>
      <Outline d="M5 3h4.5a2 2 0 0 1 2 2v4.5a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2z" />
      <Outline d="M16.5 3H21a2 2 0 0 1 2 2v4.5a2 2 0 0 1-2 2h-4.5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2zM18.75 3v8.5" />
      <Outline d="M5 14.5h4.5a2 2 0 0 1 2 2V21a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2v-4.5a2 2 0 0 1 2-2zM10.9 15.1l-7.3 7.3" />
      <Outline
        d={`M16.5 14.5H21a2 2 0 0 1 2 2V21a2 2 0 0 1-2 2h-4.5a2 2 0 0 1-2-2v-4.5a2 2 0 0 1 2-2zM18.75 18.75${DOT}`}
      />
    </IconSvg>
  );
}
