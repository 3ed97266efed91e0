/*
 * Draws BANK_ROOF above four columns, which run from y 10.5 to the base at y 18.
 */
import { BANK_ROOF } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Bank(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={BANK_ROOF} />
      <Outline d="M3 7.5h18M5 10.5V18M9.67 10.5V18M14.33 10.5V18M19 10.5V18M3 18h18v3H3z" />
    </IconSvg>
  );
}
