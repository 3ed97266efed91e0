/*
 * Draws a case with a line below its top and nine DOTs in a grid: x is 8.5, 12 or 15.5 and y is
 * 11, 14.25 or 17.5.
 */
import { DOT } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Calculator(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M7.5 3h9A2.5 2.5 0 0 1 19 5.5v13a2.5 2.5 0 0 1-2.5 2.5h-9A2.5 2.5 0 0 1 5 18.5v-13A2.5 2.5 0 0 1 7.5 3zM5 8h14" />
      <Outline d={`M8.5 11${DOT}M12 11${DOT}M15.5 11${DOT}`} />
      <Outline d={`M8.5 14.25${DOT}M12 14.25${DOT}M15.5 14.25${DOT}`} />
      <Outline d={`M8.5 17.5${DOT}M12 17.5${DOT}M15.5 17.5${DOT}`} />
    </IconSvg>
  );
}
