import { DOT } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Options(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={`M12 6${DOT}M12 12${DOT}M12 18${DOT}`} />
    </IconSvg>
  );
}
