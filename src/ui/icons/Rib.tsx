/*
 * Draws a payment card with a small rectangle and two lines; `CARD` needs the move first.
 */
import { CARD } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Rib(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={`M5.5 5${CARD}M14.5 8.5h3V11h-3zM6.5 12.25h2M6.5 15.5h5`} />
    </IconSvg>
  );
}
