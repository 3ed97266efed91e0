/*
 * Draws an arrow from the middle of a square out through its open upper right corner.
 */
import { SQUARE_OPEN_AT_CORNER } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Send(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={SQUARE_OPEN_AT_CORNER} />
      <Outline d="M12 12l9-9M15.75 3H21v5.25" />
    </IconSvg>
  );
}
