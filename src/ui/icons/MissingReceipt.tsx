/*
 * Draws the paper clip of `Receipt`, struck through from upper left to lower right.
 */
import { PAPER_CLIP } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function MissingReceipt(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={PAPER_CLIP} />
      <Outline d="M4 4l16 16" />
    </IconSvg>
  );
}
