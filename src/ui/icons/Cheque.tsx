/*
 * Draws a sheet left open at its upper right, PENCIL started at (11.5, 12.25) and two lines of
 * writing.
 */
import { PENCIL } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Cheque(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M8 8H5.5A2.5 2.5 0 0 0 3 10.5v8A2.5 2.5 0 0 0 5.5 21h13a2.5 2.5 0 0 0 2.5-2.5v-8" />
      <Outline d={`M11.5 12.25${PENCIL}`} />
      <Outline d="M6.5 14.75h11M6.5 17.75h5" />
    </IconSvg>
  );
}
