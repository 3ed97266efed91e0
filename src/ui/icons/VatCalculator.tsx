/*
 * Draws a sheet with three lines of text and a calculator in its open corner. The four keys are
 * dots, each placed by its own move because `DOT` is relative.
 */
import { DOT, SHEET_OPEN_AT_CORNER } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function VatCalculator(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={SHEET_OPEN_AT_CORNER} />
      <Outline d="M6.5 7.5h7M6.5 11h3M6.5 14.5h3" />
      <Outline
        d={`M14.5 11.5h5.5a1.75 1.75 0 0 1 1.75 1.75v7A1.75 1.75 0 0 1 20 22h-5.5a1.75 1.75 0 0 1-1.75-1.75v-7a1.75 1.75 0 0 1 1.75-1.75zM12.75 14.5h9M15.75 17${DOT}M18.75 17${DOT}M15.75 19.5${DOT}M18.75 19.5${DOT}`}
      />
    </IconSvg>
  );
}
