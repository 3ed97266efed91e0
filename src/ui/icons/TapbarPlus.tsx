/*
 * Draws a plus without a ring, 16 long and 2 wide.
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function TapbarPlus(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M12 4v16M4 12h16" strokeWidth={2} />
    </IconSvg>
  );
}
