/*
 * Draws a banknote, open at its lower right for two coins. The rear coin is an arc that ends on
 * the front one's edge.
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function MoneyCoins(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M8 17H5.5A2.5 2.5 0 0 1 3 14.5v-8A2.5 2.5 0 0 1 5.5 4h13A2.5 2.5 0 0 1 21 6.5v6M9.75 10a2.25 2.25 0 1 0 4.5 0a2.25 2.25 0 1 0-4.5 0zM16.75 7.5h.75M6.5 13.5h.75" />
      <Outline d="M10.5 18.25a3.25 3.25 0 1 0 6.5 0a3.25 3.25 0 1 0-6.5 0zM15.88 15.79a3.25 3.25 0 1 1 0 4.92" />
    </IconSvg>
  );
}
