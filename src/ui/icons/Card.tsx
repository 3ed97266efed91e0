/*
 * Draws CARD from the start point (5.5, 5), with a stripe at y 9.5.
 */
import { CARD } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Card(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={`M5.5 5${CARD}M3 9.5h18M6.5 15h4`} strokeWidth={1.50963} />
    </IconSvg>
  );
}
