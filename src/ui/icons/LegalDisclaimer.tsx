/*
 * Draws a square with two lines of text and a pencil, whose relative path needs the move to (11,
 * 13) first.
 */
import { PENCIL, SQUARE_OPEN_AT_CORNER } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function LegalDisclaimer(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={SQUARE_OPEN_AT_CORNER} strokeWidth={1.4835} />
      <Outline d={`M11 13${PENCIL}`} />
      <Outline d="M6.5 13.5H8M6.5 17h8" />
    </IconSvg>
  );
}
