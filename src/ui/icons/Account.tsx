/*
 * Draws HEAD and SHOULDERS in one icon, the second with a stroke of 1.482.
 */
import { HEAD, SHOULDERS } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Account(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={HEAD} />
      <Outline d={SHOULDERS} strokeWidth={1.482} />
    </IconSvg>
  );
}
