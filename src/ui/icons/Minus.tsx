/*
 * Draws a ring with a level bar through its centre, from x 8 to 16.
 */
import { RING } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Minus(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={RING} />
      <Outline d="M8 12h8" />
    </IconSvg>
  );
}
