/*
 * Draws a head above shoulders, whose own stroke width replaces the 1.5 of `Outline`.
 */
import { HEAD, SHOULDERS } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function User(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={HEAD} />
      <Outline d={SHOULDERS} strokeWidth={1.4824} />
    </IconSvg>
  );
}
