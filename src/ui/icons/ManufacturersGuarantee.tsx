/*
 * Draws a sheet with two lines of text and a shield, which fills the corner that
 * `SHEET_OPEN_AT_CORNER` leaves free.
 */
import { SHEET_OPEN_AT_CORNER } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function ManufacturersGuarantee(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={SHEET_OPEN_AT_CORNER} />
      <Outline d="M6.5 7.5h5M6.5 11h3.5" />
      <Outline d="M17 11.75l4.5 1.7v3.4c0 2.5-1.9 4.2-4.5 5.1-2.6-.9-4.5-2.6-4.5-5.1v-3.4z" />
    </IconSvg>
  );
}
