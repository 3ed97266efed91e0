/*
 * Draws BANK_ROOF and BANK_RIGHT_HALF, with BADGE started at (6.5, 17.5), the point where the plus
 * crosses.
 */
import { BADGE, BANK_RIGHT_HALF, BANK_ROOF } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function BankAdd(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={BANK_ROOF} />
      <Outline d={BANK_RIGHT_HALF} />
      <Outline d={`M6.5 17.5${BADGE}M6.5 15.5v4M4.5 17.5h4`} />
    </IconSvg>
  );
}
