/*
 * Draws a paper clip alone, the figure that `MissingReceipt` strikes through.
 */
import { PAPER_CLIP } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Receipt(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={PAPER_CLIP} />
    </IconSvg>
  );
}
