/*
 * Draws a suitcase with a clasp in a box of 32. The stroke width of 2 looks like the usual 1.5 in
 * a box of 24, since 2 × 24 / 32 = 1.5.
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Suitcase(props: IconProps) {
  return (
    <IconSvg viewBoxWidth={32} viewBoxHeight={32} {...props}>
      <Outline
        d="M7 10h18a3 3 0 0 1 3 3v11a3 3 0 0 1-3 3H7a3 3 0 0 1-3-3V13a3 3 0 0 1 3-3zM11 10V8a3 3 0 0 1 3-3h4a3 3 0 0 1 3 3v2"
        strokeWidth={2}
      />
      <Outline d="M14 17h4v4h-4zM14 19C9 18.6 5.5 16.5 4.2 12M18 19c5-.4 8.5-2.5 9.8-7" strokeWidth={2} />
    </IconSvg>
  );
}
