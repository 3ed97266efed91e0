/*
 * Draws an arrow down to (12, 15) and, around its tip, a tray open at the top.
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function DownloadArrow(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M12 3v12m-4.5-4.5L12 15l4.5-4.5" />
      <Outline d="M3 16v2.5A2.5 2.5 0 0 0 5.5 21h13a2.5 2.5 0 0 0 2.5-2.5V16" />
    </IconSvg>
  );
}
