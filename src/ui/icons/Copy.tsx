/*
 * Draws two pages with folded corners; the rear outline stays open where the front page would
 * cover it.
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Copy(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M9.5 7H5a2 2 0 0 0-2 2v10a2 2 0 0 0 2 2h7a2 2 0 0 0 2-2v-7.5zv2.5a2 2 0 0 0 2 2H14" />
      <Outline d="M9 4.25A2 2 0 0 1 11 3h5.5L21 7.5V15a2 2 0 0 1-2 2h-1.5M16.5 3v2.5a2 2 0 0 0 2 2H21" />
    </IconSvg>
  );
}
