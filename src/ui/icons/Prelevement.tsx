/*
 * Draws a bank with only its right columns; an arrow pointing up takes the place under the roof's
 * left half.
 */
import { ARROW_INTO_BANK, BANK_RIGHT_HALF, BANK_ROOF } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Prelevement(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={BANK_ROOF} />
      <Outline d={BANK_RIGHT_HALF} />
      <Outline d={ARROW_INTO_BANK} />
    </IconSvg>
  );
}
