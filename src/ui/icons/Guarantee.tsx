/*
 * Draws an umbrella: a dome of radius 9, three scallops each 6 wide, and a hooked handle.
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Guarantee(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M3 12.5a9 9 0 0 1 18 0a3 2 0 0 0-6 0a3 2 0 0 0-6 0a3 2 0 0 0-6 0z" />
      <Outline d="M12 2v1.5M12 10.5v8.25a2.25 2.25 0 0 1-4.5 0" />
    </IconSvg>
  );
}
