/*
 * Draws a phone in one path: a rounded body, a notch hanging from its top edge and a bar near the
 * bottom.
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function MobileDevice(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M8.5 3h7A2.5 2.5 0 0 1 18 5.5v13a2.5 2.5 0 0 1-2.5 2.5h-7A2.5 2.5 0 0 1 6 18.5v-13A2.5 2.5 0 0 1 8.5 3zM9.75 3v.75a1.25 1.25 0 0 0 1.25 1.25h2a1.25 1.25 0 0 0 1.25-1.25V3M10.75 18h2.5" />
    </IconSvg>
  );
}
