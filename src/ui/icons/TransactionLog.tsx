/*
 * Draws a clock whose ring runs clockwise from the left to the bottom, leaving the lower left to a
 * small card.
 */
import { SMALL_CARD } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function TransactionLog(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M3 12a9 9 0 1 1 10.5 8.9" />
      <Outline d="M12 7v5l3 2.5" />
      <Outline d={`M3.25 15${SMALL_CARD}`} />
    </IconSvg>
  );
}
