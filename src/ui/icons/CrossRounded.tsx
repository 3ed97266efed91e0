/*
 * Draws two diagonals between 9 and 15 inside RING; Erase shows this same drawing.
 */
import { RING } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function CrossRounded(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={RING} />
      <Outline d="M9 9l6 6M15 9l-6 6" />
    </IconSvg>
  );
}
