/*
 * Draws a tick in a ring, both with a width of 2 that replaces the 1.5 of `Outline`.
 */
import { RING } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function OkRounded(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={RING} strokeWidth={2} />
      <Outline d="M8 12.25l2.75 2.75L16 9.5" strokeWidth={2} />
    </IconSvg>
  );
}
