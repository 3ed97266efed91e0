/*
 * Draws an arrow that rises out of a banknote through the gap in its top edge.
 */
import { BANKNOTE_OPEN_ABOVE } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Withdraw(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={BANKNOTE_OPEN_ABOVE} />
      <Outline d="M12 9.75V2M9.5 4.5 12 2l2.5 2.5" />
    </IconSvg>
  );
}
