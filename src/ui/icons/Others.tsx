import { DOT } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Others(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={`M6 12${DOT}M12 12${DOT}M18 12${DOT}`} />
    </IconSvg>
  );
}
