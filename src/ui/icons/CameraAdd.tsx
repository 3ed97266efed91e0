/*
 * Draws a lens around (12, 12.5) inside SQUARE_OPEN_AT_CORNER, with a plus centred on (19, 5) at
 * the upper right.
 */
import { SQUARE_OPEN_AT_CORNER } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function CameraAdd(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={SQUARE_OPEN_AT_CORNER} />
      <Outline d="M8.5 12.5a3.5 3.5 0 1 0 7 0a3.5 3.5 0 1 0-7 0z" />
      <Outline d="M19 2v6M16 5h6" />
    </IconSvg>
  );
}
