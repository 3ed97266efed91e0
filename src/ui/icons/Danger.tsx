import { DOT } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

/** Drawn in a box of 16, but as wide as the other icons. */
export function Danger({ size = 24, ...props }: IconProps) {
  return (
    <IconSvg viewBoxWidth={16} viewBoxHeight={16} size={size} {...props}>
      <Outline d={`M8 3v6.5M8 13${DOT}`} strokeWidth={1} />
    </IconSvg>
  );
}
