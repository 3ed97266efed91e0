/*
 * Draws a letter i inside SQUARE, its DOT started at (12, 7.5) above the stem.
 */
import { DOT, SQUARE } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Information(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={SQUARE} />
      <Outline d={`M10.5 11H12v5.5M12 7.5${DOT}`} />
    </IconSvg>
  );
}
