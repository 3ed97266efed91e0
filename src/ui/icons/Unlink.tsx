/*
 * Draws two chain halves pulled apart, with short strokes at two corners. The second half is the
 * first turned by 180 degrees about (12, 12).
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Unlink(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M11 8.5l3.2-3.2a3.5 3.5 0 0 1 4.95 4.95L15.5 13.5M13 15.5l-3.2 3.2a3.5 3.5 0 0 1-4.95-4.95L8.5 10.5" />
      <Outline d="M8.5 3v2M3 8.5h2M4.75 4.75l1.25 1.25M15.5 21v-2M21 15.5h-2M19.25 19.25 18 18" />
    </IconSvg>
  );
}
