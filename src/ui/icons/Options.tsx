/*
 * Draws three dots in a column, 6.5 apart; the stroke width of 3 sets their size.
 */
import { DOT } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Options(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline strokeWidth={3} d={`M12 5.5${DOT}M12 12${DOT}M12 18.5${DOT}`} />
    </IconSvg>
  );
}
