/*
 * Draws a padlock in one path: the shackle ends on the body's top edge at y 10.5.
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function LockPad(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M7.5 10.5v-3a4.5 4.5 0 0 1 9 0v3M6.5 10.5h11A2.5 2.5 0 0 1 20 13v5.5a2.5 2.5 0 0 1-2.5 2.5h-11A2.5 2.5 0 0 1 4 18.5V13a2.5 2.5 0 0 1 2.5-2.5zM12 14.25v3" />
    </IconSvg>
  );
}
