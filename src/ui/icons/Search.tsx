/*
 * Draws a magnifying glass; `LENS` holds both glass and handle.
 */
import { LENS } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Search(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={LENS} />
    </IconSvg>
  );
}
