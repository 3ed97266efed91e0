/*
 * Draws a receipt with a plus in a badge. `BADGE` ends at its centre, so the plus continues with
 * relative moves.
 */
import { BADGE, RECEIPT_OPEN_AT_CORNER } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function NewReceipt(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={RECEIPT_OPEN_AT_CORNER} />
      <Outline d="M8.5 7.5h7M8.5 11h4M8.5 14.5h2" />
      <Outline d={`M17.25 17.25${BADGE}m0-2v4m-2-2h4`} />
    </IconSvg>
  );
}
