import { DOT } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Others(props: IconProps) {
  return (
    <IconSvg {...props}>
      {/* A dot as wide as the line would be lost without another figure around it. */}
      <Outline strokeWidth={3} d={`M5.5 12${DOT}M12 12${DOT}M18.5 12${DOT}`} />
    </IconSvg>
  );
}
