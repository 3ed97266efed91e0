/*
 * Draws two opposite arcs of radius 8 with arrowheads cornered at (20, 9) and (4, 15).
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function InProgress(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M4.1 10.8A8 8 0 0 1 18 6.7L20 9M20 4v5h-5" />
      <Outline d="M19.9 13.2A8 8 0 0 1 6 17.3L4 15M4 20v-5h5" />
    </IconSvg>
  );
}
