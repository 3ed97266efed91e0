/*
 * Draws two stacks of coins with equal ellipses for their tops; the sides of the rear stack stop
 * at x 7 or 8, before the front one begins at x 10.
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Coins(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M3 5.5a5.5 2.5 0 1 0 11 0a5.5 2.5 0 1 0-11 0z" />
      <Outline d="M14 5.5V9M3 5.5V16c0 1.2 1.7 2.1 4 2.4M3 9c0 1.4 2.2 2.4 5 2.5M3 12.5c0 1.2 1.7 2.1 4 2.4" />
      <Outline d="M10 13.5a5.5 2.5 0 1 0 11 0a5.5 2.5 0 1 0-11 0z" />
      <Outline d="M10 13.5v5c0 1.4 2.5 2.5 5.5 2.5s5.5-1.1 5.5-2.5v-5M10 16c0 1.4 2.5 2.5 5.5 2.5S21 17.4 21 16" />
    </IconSvg>
  );
}
