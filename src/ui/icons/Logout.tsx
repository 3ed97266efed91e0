/*
 * Draws an arrow that points right through the gap in the door's left side, between y 7 and 17.
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Logout(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M3 12h9.5m-3-3 3 3-3 3" />
      <Outline d="M9 7V5.3a2 2 0 0 1 2.4-2l8 1.6A2 2 0 0 1 21 6.9v10.2a2 2 0 0 1-1.6 2l-8 1.6a2 2 0 0 1-2.4-2V17" />
    </IconSvg>
  );
}
