/*
 * Draws two hands meeting inside a circle of radius 10; the sleeves start at x 2.5 and 21.5, close
 * to its edge.
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Handshake(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M2 12a10 10 0 1 0 20 0a10 10 0 1 0-20 0z" />
      <Outline d="M2.5 9H6l2.5-.75h2M21.5 9H18l-3-1h-2.2a2 2 0 0 0-1.4.6L8.9 11.1a1.4 1.4 0 0 0 2 2l1.8-1.6h1.5l3.6 3.5H21.5" />
      <Outline d="M2.5 15H6l3.6 3a1.4 1.4 0 0 0 2.1-.4 1.4 1.4 0 0 0 2.4-.9 1.4 1.4 0 0 0 2.4-.9" />
    </IconSvg>
  );
}
