/*
 * Draws BANKNOTE_OPEN_ABOVE with an arrow that comes down to its tip at (12, 9.75).
 */
import { BANKNOTE_OPEN_ABOVE } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Deposit(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={BANKNOTE_OPEN_ABOVE} />
      <Outline d="M12 2v7.75M9.5 7.25l2.5 2.5 2.5-2.5" />
    </IconSvg>
  );
}
