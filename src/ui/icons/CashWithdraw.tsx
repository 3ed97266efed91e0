/*
 * Draws CARD_OPEN_BELOW with an arrow that falls from y 12 to its tip at (12, 21.5).
 */
import { CARD_OPEN_BELOW } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function CashWithdraw(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={CARD_OPEN_BELOW} />
      <Outline d="M12 12v9.5m-3-3 3 3 3-3" />
    </IconSvg>
  );
}
