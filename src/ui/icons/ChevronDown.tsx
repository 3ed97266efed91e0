/*
 * Draws one open line from (8, 10) through (12, 14) to (16, 10).
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function ChevronDown(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M8 10l4 4 4-4" />
    </IconSvg>
  );
}
