/*
 * Draws CARD_OPEN_BELOW with an arrow that rises from y 21.5 to its tip at (12, 12).
 */
import { CARD_OPEN_BELOW } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function CashDeposit(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={CARD_OPEN_BELOW} />
      <Outline d="M12 21.5V12m-3 3 3-3 3 3" />
    </IconSvg>
  );
}
