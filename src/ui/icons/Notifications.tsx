/*
 * Draws a ringing bell: a line below it for the clapper and a curve on each side, mirrored about x
 * 12.
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Notifications(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M12 4a5.5 5.5 0 0 0-5.5 5.5c0 4-1 5.5-2.25 7.25h15.5C18.5 15 17.5 13.5 17.5 9.5A5.5 5.5 0 0 0 12 4zM10.5 20h3" />
      <Outline d="M3 8.5c.2-2 1-3.7 2.5-5M21 8.5c-.2-2-1-3.7-2.5-5" />
    </IconSvg>
  );
}
