/*
 * Draws a map pin with its tip at (12, 21) and a round hole centred on (12, 10).
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Pin(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M12 21c-4.7-4.2-7-7.6-7-11a7 7 0 0 1 14 0c0 3.4-2.3 6.8-7 11z" />
      <Outline d="M9.5 10a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0-5 0z" />
    </IconSvg>
  );
}
